import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Figure } from './figure';
import { median } from './pages';

const ROUNDS = 15;
const GUEST = { 'norvaword.privacy-network-consent.v2': '1', 'guest-browsing': '1' };

/** Our app until a guest of the last days can write, and one that shows nothing but a word. */
const APPS = [
  { entry: 'index.js', component: 'NorvaKorean', view: 'write-canvas' },
  { entry: 'bench/phoneStart/emptyApp.js', component: 'Empty', view: 'word' },
];

function bundle(entry: string, file: string): void {
  const options = ['--platform', 'android', '--dev', 'false', '--minify', 'false'];
  const files = ['--config', 'metro.config.cjs', '--entry-file', entry, '--bundle-output', file];
  execFileSync('npx', ['--no-install', 'react-native', 'bundle', ...options, ...files], {
    env: { ...process.env, NORVA_LANGUAGE: 'kr' },
    stdio: 'ignore',
  });
}

/**
 * Milliseconds of the processor for the app's own work: the whole process would mostly count how long Node reads the text
 * of the bundle, which a phone gets compiled.
 */
function start(app: object): number {
  const disk = { stores: { 'norvaword-secure-v1': GUEST }, secrets: {} };
  // A phone's bundle is compiled beforehand, all of it, and does not lie in the memory that is tidied.
  const engine = ['--no-lazy', '--min-semi-space-size=64', '--max-semi-space-size=64'];
  const args = [...engine, 'bench/phoneStart/start.mjs', JSON.stringify({ ...app, disk })];
  const env = { ...process.env, LC_ALL: 'zh_CN.UTF-8' };
  return Number(execFileSync(process.execPath, args, { env, encoding: 'utf8' }));
}

export const figures: Figure[] = [
  {
    name: 'a later start on the phone until one can write against an empty app',
    limit: 21,
    measure() {
      const folder = mkdtempSync(join(tmpdir(), 'norvaword-start-'));
      try {
        const apps = APPS.map(({ entry, ...app }) => {
          const file = join(folder, app.component);
          bundle(entry, file);
          return { ...app, bundle: file, times: [] as number[] };
        });
        for (let round = 0; round < ROUNDS; round++) {
          for (const { times, ...app } of apps) times.push(start(app));
        }
        const [ours = 0, empty = 0] = apps.map(({ times }) => median(times));
        return ours / empty;
      } finally {
        rmSync(folder, { recursive: true });
      }
    },
  },
];
