import { readdirSync, readFileSync } from 'node:fs';
import type { KnipConfig } from 'knip';

// Names every export, file and package that nobody uses. What is there for screens to come, or for the servers and hosts
// of others, says so by `@public`.

/** Files with something marked like that. Whatever they use is used. */
const forOthers = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((name) => `src/${name.replaceAll('\\', '/')}`)
  .filter((file) => /\.tsx?$/.test(file) && readFileSync(file, 'utf8').includes('@public'));

const DOORS = ['index.js', 'web/**/*.{ts,tsx}', 'server/{index,editions}.ts', 'src/platform/twins.ts'];
const SCRIPTS = '{tools,bench,e2e}/**/*.{ts,tsx,mjs}';

export default {
  // The mark "!" makes a pattern count although tests do not: what only a test calls has no caller.
  entry: [...DOORS, SCRIPTS, ...forOthers].map((pattern) => `${pattern}!`),
  project: ['{src,server}/**/*.{ts,tsx}!', '!**/*.test.{ts,tsx}!', '!src/data/outlines/**!'],
  ignoreFiles: [
    'server/testing/**',
    'src/**/{*Fixture,render*,fakeServer,testGateway,surroundWithBook}.{ts,tsx}',
  ],
  include: ['files', 'exports', 'types', 'dependencies'],
  includeEntryExports: true,
  ignoreIssues: Object.fromEntries(
    [...DOORS, SCRIPTS, '**/*.d.mts'].map((pattern) => [pattern, ['exports', 'types']]),
  ),
  ignoreExportsUsedInFile: true,
  // Reading their settings takes a fifth of the time, and leads to nothing more.
  vite: false,
  vitest: false,
  playwright: false,
  // Content calls nothing, and reading it would take as long as all the rest.
  compilers: { '.json': () => '', '.js': (text, file) => (file.includes('/outlines/') ? '' : text) },
} satisfies KnipConfig;
