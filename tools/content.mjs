// Checks the built-in content and prints what there is. With --texts it also lists every Chinese text that has
// several English ones. For authors and second readers:
//   --read ja                 the entries of a word book with the captions that learners see
//   --read ja --sample WORD   sixty of them, drawn by WORD
//   --read fr/scenario       the texts of the lessons in a folder, of which --sample draws 400
//   --untaught ja             the words that its lessons use most and no entry teaches
//   --asked ja                the questions that its conversations ask, the right option first
//   --unwritten ja            the texts that its starter course and grammar points still lack
//   --senses ja               rows that may explain the sense which their word has in another sentence
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';
import { readJapanese } from '../server/sound/japanese/speak.mjs';
import { checkTexts } from './content/texts.mjs';
import { loadServer } from './loadServer.mjs';

const SHOWN = 8;
const load = async (file) =>
  (await runnerImport(fileURLToPath(new URL(`./content/${file}`, import.meta.url)))).module;
const wanted = (option) => process.argv[process.argv.indexOf(option) + 1 || process.argv.length];

if (wanted('--senses')) {
  (await load('senses.ts')).printRowsToRead(wanted('--senses'));
} else if (wanted('--asked')) {
  (await load('askedQuestions.ts')).printQuestions(wanted('--asked'));
} else if (wanted('--unwritten')) {
  (await load('unwritten.ts')).printUnwritten(wanted('--unwritten'));
} else if (wanted('--read') || wanted('--untaught')) {
  const { printBook } = await load('readBook.ts');
  const { printUntaught } = await load('untaught.ts');
  const { printLessons } = await load('readLessons.ts');
  const place = wanted('--read');
  if (place) (place.includes('/') ? printLessons : printBook)(place, wanted('--sample'));
  else printUntaught(wanted('--untaught'));
} else {
  await check();
}

async function check() {
  const { checkContent } = await load('check.ts');
  const { faults, editions, ambiguous, senses, doubtful } = checkContent();

  console.log(editions.join('\n'));
  faults.push(...checkTexts());
  const { soundFaults } = await loadServer(new URL('./content/sounds.ts', import.meta.url));
  faults.push(...(await soundFaults(readJapanese)));

  if (ambiguous.length > 0) {
    const all = process.argv.includes('--texts');
    console.log(`\n${ambiguous.length} Chinese texts have several English ones:`);
    console.log(ambiguous.slice(0, all ? undefined : SHOWN).join('\n'));
    if (!all && ambiguous.length > SHOWN) console.log('… all of them: npm run content -- --texts');
  }

  if (senses.length > 0) {
    console.log(`\n${senses.length} rows may explain the sense that their word has in another sentence:`);
    console.log(senses.slice(0, SHOWN).join('\n'));
    console.log('… those of a language: npm run content -- --senses ja');
  }

  if (doubtful.length > 0) {
    console.log(
      `\n${doubtful.length} places may read wrongly in Traditional Chinese (tools/i18n/corrections.json mends them):`,
    );
    console.log(doubtful.join('\n'));
  }

  console.log(
    faults.length > 0 ? `\n${faults.length} faults:\n${faults.join('\n')}` : '\nNo faults: all is well.',
  );
  // Not process.exit: it would cut off what a pipe has not taken yet.
  process.exitCode = faults.length > 0 ? 1 : 0;
}
