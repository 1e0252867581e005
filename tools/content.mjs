// Checks the built-in content and prints what there is. With --texts it also lists every Chinese text that has
// several English ones and every interface text that is still to be written.
import { runnerImport } from 'vite';
import { checkTexts } from './content/texts.mjs';

const SHOWN = 8;
const { module } = await runnerImport(new URL('./content/check.ts', import.meta.url).pathname);
const { faults, editions, ambiguous, rewritten } = module.checkContent();

console.log(editions.join('\n'));
faults.push(...checkTexts());

if (ambiguous.length > 0) {
  const all = process.argv.includes('--texts');
  console.log(`\n${ambiguous.length} Chinese texts have several English ones:`);
  console.log(ambiguous.slice(0, all ? undefined : SHOWN).join('\n'));
  if (!all && ambiguous.length > SHOWN) console.log('… all of them: npm run content -- --texts');
}

for (const file of rewritten) console.log(`\n${file} was out of date and has been written anew.`);

if (faults.length > 0) console.log(`\n${faults.length} faults:\n${faults.join('\n')}`);
// In a fresh copy a list that had to be mended was never submitted.
process.exit(faults.length > 0 || (process.env.CI && rewritten.length > 0) ? 1 : 0);
