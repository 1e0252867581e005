// Types, lint, unused code, content, unit and screen tests, then flows in a real browser; one line of totals at the end.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run, runBeside } from './run.mjs';

const folder = mkdtempSync(join(tmpdir(), 'norvaword-test-'));
const total = { passed: 0, failed: 0 };

function count(name, status, passed, failed) {
  total.passed += passed;
  // A runner that fails without a failed test (a file that does not load) still counts as a failure.
  total.failed += failed || (status === 0 ? 0 : 1);
  console.log(`${name}: ${passed} passed, ${failed || (status === 0 ? 0 : 1)} failed\n`);
}

function report(file, read) {
  try {
    return read(JSON.parse(readFileSync(file, 'utf8')));
  } catch {
    return [0, 1];
  }
}

const checks = {
  types: ['tsc', '--noEmit'],
  lint: ['biome', 'check', '.'],
  // Names what nobody uses. Without "production", whatever only a test calls would count as used.
  unused: ['knip', '--production'],
  rooms: ['node', 'tools/rooms.mjs'],
  content: ['node', 'tools/content.mjs'],
  'browser build': ['vite', 'build', '--logLevel', 'warn'],
};
const env = { ...process.env, NORVA_TEST: '1' };
const unitReport = join(folder, 'unit.json');
const tests = runBeside([
  'vitest',
  'run',
  '--reporter=default',
  '--reporter=json',
  `--outputFile.json=${unitReport}`,
]);
const results = await Promise.all(
  Object.entries(checks).map(async ([name, args]) => [name, await runBeside(args, { env })]),
);
for (const [name, { status, output }] of results) {
  if (status !== 0) console.log(output);
  count(name, status, status === 0 ? 1 : 0, 0);
}
const isBuilt = results.some(([name, { status }]) => name === 'browser build' && status === 0);

const unit = await tests;
console.log(unit.output);
count('tests', unit.status, ...report(unitReport, (r) => [r.numPassedTests, r.numFailedTests]));

const flowReport = join(folder, 'flows.json');
if (isBuilt) {
  const flows = run(['playwright', 'test', '--reporter=list,json'], {
    env: { ...process.env, PLAYWRIGHT_JSON_OUTPUT_NAME: flowReport },
  });
  count(
    'browser flows',
    flows,
    ...report(flowReport, ({ stats }) => [stats.expected + stats.flaky, stats.unexpected]),
  );
}

rmSync(folder, { recursive: true, force: true });
console.log(`Total: ${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed === 0 ? 0 : 1);
