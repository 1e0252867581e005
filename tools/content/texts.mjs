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
    const area = basename(file, '.json');
    for (const [key, texts] of Object.entries(JSON.parse(readFileSync(join(MESSAGES, file), 'utf8')))) {
      if (key.split('.')[0] !== area) faults.push(`${file}: ${key} belongs to ${key.split('.')[0]}.json`);
      messages.set(key, { area, ...texts });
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

/** What a screen shows has to have its text in both languages. */
const unwrittenKeys = (messages) =>
  readdirSync(CODE, { recursive: true })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .flatMap((file) =>
      [...readFileSync(join(CODE, file), 'utf8').matchAll(READ_KEY)].flatMap(([, key]) => {
        const { 'zh-CN': chinese, en } = messages.get(key) ?? {};
        if (chinese !== undefined && en !== undefined) return [];
        const missing = chinese === undefined ? 'text' : 'English text';
        return `${CODE}/${file} shows ${key}, which has no ${missing}`;
      }),
    );

/** Prints which interface texts are still to be written, and answers what is wrong with the others. */
export function checkTexts() {
  const faults = [];
  const messages = readMessages(faults);
  faults.push(...[...messages].flatMap(checkMessage), ...unwrittenKeys(messages));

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
