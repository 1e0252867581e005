// Writes src/i18n/traditional/dictionary.json, by which Simplified Chinese becomes Traditional as Taiwan writes it:
//   node tools/i18n/traditional.mjs
// The package is needed for this and for comparing speeds, so the client does not depend on it.
import { readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

const [from = 'node_modules/opencc-js'] = process.argv.slice(2);
const TARGET = 'src/i18n/traditional/dictionary.json';

async function read(name) {
  const { default: entries } = await import(
    pathToFileURL(resolve(from, `dist/esm-lib/dict/${name}.js`)).href
  );
  return entries.split('|').map((entry) => entry.split(' '));
}

/**
 * What the dictionaries get wrong in sentences as ours. A phrase that reaches over the end of a word would match first:
 * 一片|面包, 东西|后面.
 */
const CORRECTIONS = Object.entries(
  JSON.parse(readFileSync(new URL('./corrections.json', import.meta.url), 'utf8')),
);

// The dictionaries leave accounts in the characters of Hong Kong.
const taiwan = new Map([...(await read('TWVariants')), ['賬', '帳']]);
const inTaiwan = (text) => [...text].map((character) => taiwan.get(character) ?? character).join('');

const entries = new Map(taiwan);
for (const name of ['STCharacters', 'STPhrases']) {
  for (const [simplified, traditional] of await read(name)) entries.set(simplified, inTaiwan(traditional));
}
// Some texts come a second time, and then have to stay.
for (const [simplified, traditional] of CORRECTIONS) {
  entries.set(simplified, traditional).set(traditional, traditional);
}
// Characters beyond the common planes stand in no text of ours, and without them both sides are equally long.
for (const [simplified, traditional] of entries) {
  if (/[\u3400-\u4dbf]|[\ud800-\udfff]/.test(simplified + traditional)) entries.delete(simplified);
}

const LONGEST = Math.max(...[...entries.keys()].map((simplified) => simplified.length));

function convert(text, without) {
  let converted = '';
  for (let at = 0; at < text.length; ) {
    let length = Math.min(LONGEST, text.length - at);
    let found;
    for (; length > 0; length -= 1) {
      const piece = text.slice(at, at + length);
      found = piece === without ? undefined : entries.get(piece);
      if (found !== undefined) break;
    }
    converted += found ?? text[at];
    at += length || 1;
  }
  return converted;
}

const phrasesFrom = new Map();
for (const phrase of entries.keys()) {
  phrasesFrom.set(phrase[0], [...(phrasesFrom.get(phrase[0]) ?? []), phrase]);
}

/** A phrase is needless when its parts give the same, also where another phrase begins in it and ends behind it. */
function isNeedless(phrase) {
  if (convert(phrase, phrase) !== entries.get(phrase)) return false;
  for (let start = 1; start < phrase.length; start += 1) {
    const end = phrase.slice(start);
    for (const other of phrasesFrom.get(phrase[start]) ?? []) {
      if (other.length <= end.length || !other.startsWith(end) || !entries.has(other)) continue;
      const text = phrase.slice(0, start) + other;
      if (convert(text) !== convert(text, phrase)) return false;
    }
  }
  return true;
}

for (const phrase of [...entries.keys()].sort((a, b) => b.length - a.length)) {
  if (isNeedless(phrase)) entries.delete(phrase);
}

// By first character: the other characters, then the whole phrase in Traditional Chinese.
const dictionary = {};
for (const [simplified, traditional] of [...entries].sort(([a], [b]) => (a < b ? -1 : 1))) {
  const first = simplified[0];
  dictionary[first] =
    `${first in dictionary ? `${dictionary[first]} ` : ''}${simplified.slice(1)}${traditional}`;
}
writeFileSync(TARGET, `${JSON.stringify(dictionary).replaceAll('",', '",\n')}\n`);

const { version } = JSON.parse(readFileSync(join(from, 'package.json'), 'utf8'));
console.log(`${TARGET}: ${entries.size} entries from opencc-js ${version}`);
