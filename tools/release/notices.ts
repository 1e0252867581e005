import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const ROOT = here('../..');
const TITLE = /^(licen[cs]e|copying|notice)\b/i;

/** What a package brings; else the text of its repository, which several of React Native's packages share. */
function licenceFolder(folder: string, name: string): { folder: string; files: string[] } {
  const isShared = /^(@react-native\/|metro-)/.test(name);
  const places = [
    { folder, title: TITLE },
    { folder: here('licences'), title: new RegExp(`^${name.replace('/', '+')}\\.txt$`) },
    ...(isShared ? [{ folder: join(ROOT, 'node_modules/react-native'), title: TITLE }] : []),
  ];
  for (const { folder, title } of places) {
    const files = readdirSync(folder).filter((file) => title.test(file));
    if (files.length > 0) return { folder, files };
  }
  throw new Error(`${name} has no licence text: put that of its repository into tools/release/licences/.`);
}

function packageNotice(folder: string): [string, string] {
  const { name, version, license } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const found = licenceFolder(folder, name);
  const texts = found.files.map((file) => readFileSync(join(found.folder, file), 'utf8').trim());
  return [`${name} ${version}, ${license}`, texts.join('\n\n')];
}

/** The nearest LICENSE.txt beside or above a file of our own speaks for the work that it was made from. */
function dataNotice(folder: string): [string, string] | undefined {
  for (let place = folder; place.startsWith(ROOT) && place !== ROOT; place = dirname(place)) {
    if (!readdirSync(place).includes('LICENSE.txt')) continue;
    return [relative(ROOT, place), readFileSync(join(place, 'LICENSE.txt'), 'utf8').trim()];
  }
  return undefined;
}

/** Lies in a host's package or beside the page, but is no module. */
const BESIDE = ['src/assets/fonts/fonts.css', 'web/public/strokes/4e.json'];

/** The licences of everything that a build was made from, package by package. It fails when one is missing. */
export function noticesOf(files: Iterable<string>): string {
  const notices = new Map<string, string>();
  const known = new Set<string>();
  for (const file of [...BESIDE, ...files]) {
    const path = resolve(ROOT, file.replace(/[?\0].*$/, ''));
    const owner = /^.*[\\/]node_modules[\\/](?:@[^\\/]+[\\/])?[^\\/]+/.exec(path)?.[0];
    const folder = owner ?? dirname(path);
    if (known.has(folder) || !folder.startsWith(ROOT)) continue;
    known.add(folder);
    const notice = owner ? packageNotice(owner) : dataNotice(folder);
    if (notice) notices.set(...notice);
  }
  const rule = '='.repeat(80);
  return [...notices]
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([title, text]) => `${rule}\n${title}\n${rule}\n\n${text}\n`)
    .join('\n');
}
