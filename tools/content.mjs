// Checks the built-in content and prints what there is. With --texts it also lists every Chinese text that has
// several English ones and every interface text that is still to be written.
import { runnerImport } from 'vite';
import { checkTexts } from './content/texts.mjs';

const SHOWN = 8;
const { module } = await runnerImport(new URL('./content/check.ts', import.meta.url).pathname);
const { faults, editions, ambiguous } = module.checkContent();

console.log(editions.join('\n'));
faults.push(...checkTexts());

if (ambiguous.length > 0) {
  const all = process.argv.includes('--texts');
  console.log(`\n${ambiguous.length} Chinese texts have several English ones:`);
  console.log(ambiguous.slice(0, all ? undefined : SHOWN).join('\n'));
  if (!all && ambiguous.length > SHOWN) console.log('… all of them: npm run content -- --texts');
}

if (faults.length > 0) console.log(`\n${faults.length} faults:\n${faults.join('\n')}`);
process.exit(faults.length > 0 ? 1 : 0);
