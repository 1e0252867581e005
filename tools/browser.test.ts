import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';

const INSTALLS = '[ "$1" != install ] || : > "$PATH/$3"';
const PLAYWRIGHT = 'npx --no-install playwright install --only-shell chromium';

/** What is run on a machine that has these commands only, and whether there is a browser in the end. */
function install(user: number, commands: Record<string, string>): string[] {
  const folder = mkdtempSync(join(tmpdir(), 'norvaword-machine-'));
  for (const [name, does] of Object.entries({
    sh: 'exec /bin/sh "$@"',
    'fc-list': 'echo a font',
    ...commands,
  }))
    writeFileSync(join(folder, name), `#!/bin/sh\n${does}\n`, { mode: 0o755 });
  const script = `process.getuid = () => ${user};
    const { installBrowser } = await import(${JSON.stringify(new URL('browser.mjs', import.meta.url).href)});
    console.log(installBrowser());`;
  const { stdout } = spawnSync(process.execPath, ['--input-type=module', '-e', script], {
    env: { PATH: folder },
    encoding: 'utf8',
  });
  rmSync(folder, { recursive: true });
  return stdout.trim().split('\n');
}

const told = (name: string, then = '') => ({ [name]: `echo "${name} $*"\n${then}` });

test.each([
  ['has it', 0, { 'chromium-headless-shell': '', ...told('apt-get') }, ['true']],
  [
    'is Debian, for root',
    0,
    told('apt-get', INSTALLS),
    ['apt-get update', 'apt-get install -y chromium-headless-shell', 'true'],
  ],
  [
    'has no such package',
    0,
    { ...told('apt-get', 'exit 100'), ...told('npx') },
    ['apt-get update', 'apt-get install -y chromium-headless-shell', PLAYWRIGHT, 'true'],
  ],
  ['lets nobody install packages', 1000, { ...told('apt-get'), ...told('npx') }, [PLAYWRIGHT, 'true']],
  ['has neither', 1000, told('npx', 'exit 1'), [PLAYWRIGHT, 'false']],
])('the browser of a machine that %s', (_name, user, commands, expected) => {
  expect(install(user, commands)).toEqual(expected);
});
