import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

const MESSAGES = 'src/i18n/messages';
const CODE = 'src';
/** The names of the languages, each in its own. */
const OWN_NAMES = new Set(['settings.localeZh', 'settings.localeHant']);
const READ_KEY = /\b(?:t|chromeT)\(\s*'([^'\s]+\.[^'\s]+)'/g;

const placeholders = (text) => [...new Set(text.match(/\{\w+\}/g))].sort().join(' ');

function readMessages(faults) {
  const messages = new Map();
  for (const file of readdirSync(MESSAGES)) {
    for (const [key, texts] of Object.entries(JSON.parse(readFileSync(join(MESSAGES, file), 'utf8')))) {
      if (messages.has(key)) faults.push(`${file}: ${key} stands in another file too`);
      messages.set(key, { area: basename(file, '.json'), ...texts });
    }
  }
  return messages;
}

function checkMessage([key, { 'zh-CN': chinese, en }]) {
  const faults = [];
  if (/\p{Script=Han}/u.test(en ?? '') && !OWN_NAMES.has(key))
    faults.push(`${key} has Chinese in its English text`);
  if (chinese !== undefined && en !== undefined && placeholders(chinese) !== placeholders(en)) {
    faults.push(`${key} has other placeholders in English`);
  }
  return faults;
}

const missingKeys = (messages) =>
  readdirSync(CODE, { recursive: true })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .flatMap((file) =>
      [...readFileSync(join(CODE, file), 'utf8').matchAll(READ_KEY)]
        .filter(([, key]) => !messages.has(key))
        .map(([, key]) => `${CODE}/${file} shows ${key}, which has no text`),
    );

/** Prints which interface texts are still to be written, and answers what is wrong with the others. */
export function checkTexts() {
  const faults = [];
  const messages = readMessages(faults);
  faults.push(...[...messages].flatMap(checkMessage), ...missingKeys(messages));

  const unwritten = [...messages].flatMap(([key, { area, 'zh-CN': chinese, en }]) => [
    ...(chinese === undefined ? [{ area, language: 'Chinese', key }] : []),
    ...(en === undefined ? [{ area, language: 'English', key }] : []),
  ]);
  if (process.argv.includes('--texts')) {
    for (const { key, language } of unwritten) console.log(`${key} has no ${language} text yet`);
  }
  const counts = new Map();
  for (const { area, language } of unwritten) {
    const name = `${area} ${language}`;
    counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  const summary = [...counts].map(([name, count]) => `${name} ${count}`).join(', ');
  console.log(
    `\n${messages.size} interface texts, ${unwritten.length} still to be written${summary && `: ${summary}`}`,
  );
  return faults;
}
