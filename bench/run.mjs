// Prints ratios: ours and the plain way, measured in turns within one run, so that a slow machine changes neither.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { loadConfigFromFile, runnerImport } from 'vite';

// Vite would take what it builds here for a page under development, and React with it.
process.env.NODE_ENV = 'production';

const here = dirname(fileURLToPath(import.meta.url));
const wanted = process.argv.slice(2);
const files = readdirSync(here)
  .filter((file) => file.endsWith('.bench.ts'))
  .filter((file) => wanted.length === 0 || wanted.some((name) => file.includes(name)))
  .sort();

// Each file has a process of its own: what was measured before would change its figures.
if (files.length > 1) {
  const ends = files.map(
    (file) => spawnSync(process.execPath, [...process.argv.slice(1, 2), file], { stdio: 'inherit' }).status,
  );
  process.exit(ends.every((status) => status === 0) ? 0 : 1);
}

const { config } = await loadConfigFromFile({ command: 'serve', mode: 'production' });
const settings = { configFile: false, define: config.define, resolve: config.resolve };
// Node has no localStorage: the tests' one serves here too.
await runnerImport(join(here, '../tools/testSetup.ts'), settings);
let missed = 0;

for (const file of files) {
  const { module } = await runnerImport(join(here, file), settings);
  for (const { name, measure, limit, unit = '×' } of module.figures) {
    try {
      const value = await measure();
      const held = value <= limit;
      if (!held) missed += 1;
      console.log(`${held ? ' ok ' : 'SLOW'}  ${name}: ${value.toFixed(2)} ${unit} (at most ${limit})`);
    } catch (error) {
      missed += 1;
      console.log(`FAIL  ${name}: ${error.message}`);
    }
  }
}
process.exit(missed === 0 ? 0 : 1);
