import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

/** Debian's. Without windows of its own behind the pages, it runs the flows in two thirds of the time. */
const BROWSER = 'chromium-headless-shell';
const FONTS = { 'zh-cn': 'fonts-noto-cjk', th: 'fonts-thai-tlwg' };

const find = (command) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, command))
    .find((file) => existsSync(file));

/** Where Debian's browser is. Elsewhere there is none to name, and Playwright takes the one that it has installed. */
export const browserPath = () => find(BROWSER);

/** The packages with the fonts that are missing. Other systems bring theirs. */
function missingFonts() {
  if (process.platform !== 'linux') return [];
  const has = (language) => spawnSync('fc-list', [`:lang=${language}`], { encoding: 'utf8' }).stdout?.trim();
  return Object.entries(FONTS).flatMap(([language, fonts]) => (has(language) ? [] : fonts));
}

/** Installs what the browser tests need, if it is missing. Answers whether there is a browser. */
export function installBrowser() {
  const packages = [...(browserPath() ? [] : [BROWSER]), ...missingFonts()];
  if (packages.length > 0 && process.getuid?.() === 0 && find('apt-get')) {
    // One after another: not every system with these fonts has this browser.
    const commands = ['apt-get update', ...packages.map((name) => `apt-get install -y ${name}`)];
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    spawnSync('sh', ['-c', commands.join('; ')], { stdio: 'inherit', env });
  }
  const fonts = missingFonts();
  if (fonts.length > 0) {
    const command = `sudo apt-get install ${fonts.join(' ')}`;
    console.log(`Some flows may fail, because fonts for Chinese or Thai are missing. On Debian: ${command}`);
  }
  return Boolean(browserPath()) || run(['playwright', 'install', '--only-shell', 'chromium']) === 0;
}
