/*
 * Checks the interface texts in Chinese and English, which lie in one JSON file for each area.
 * checkTexts reads the files, prints the count and returns the faults that checkMessage finds key
 * by key.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

const MESSAGES = 'src/i18n/messages';
/** The names of the languages, each in its own. */
const OWN_NAMES = new Set(['settings.localeZh', 'settings.localeHant']);

/**
 * Repeats and order do not matter, so a translation may move them: '{b} of {a}, {b}' gives '{a}
 * {b}'. A text without any gives an empty string, as new Set(null) is empty.
 */
const placeholders = (text) => [...new Set(text.match(/\{\w+\}/g))].sort().join(' ');

function checkMessage(area, key, { 'zh-CN': chinese, en }) {
  // Only the first fault of a key is returned. The key's first part must be the file name less a
  // final Page: homePage.json holds home.title.
  if (key.split('.')[0] !== area.replace(/Page$/, ''))
    return [`${area}.json: ${key} belongs to ${key.split('.')[0]}.json`];
  if (chinese === undefined) return [`${key} has no Chinese text`];
  if (en === undefined) return [`${key} has no English text`];
  if (/\p{Script=Han}/u.test(en) && !OWN_NAMES.has(key)) return [`${key} has Chinese in its English text`];
  if (placeholders(chinese) !== placeholders(en)) return [`${key} has other placeholders in English`];
  return [];
}

/** Prints how many interface texts there are, and answers what is wrong with them. */
export function checkTexts() {
  const messages = readdirSync(MESSAGES).flatMap((file) =>
    Object.entries(JSON.parse(readFileSync(join(MESSAGES, file), 'utf8'))).map(([key, texts]) => ({
      area: basename(file, '.json'),
      key,
      texts,
    })),
  );
  console.log(`\n${messages.length} interface texts`);
  return messages.flatMap(({ area, key, texts }) => checkMessage(area, key, texts));
}
