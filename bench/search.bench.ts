import { findWords } from '../server/content/findWords';
import { readAhead } from '../server/content/readAhead';
import type { Reader } from '../server/content/reader';
import type { LanguageCode } from '../src/core/language';
import type { Figure } from './figure';

const LANGUAGES: LanguageCode[] = ['kr', 'ja', 'th', 'yue', 'ru'];
const readers = LANGUAGES.map(
  (language): Reader => ({ language, locale: 'zh-CN', cantonese: { script: 'hant', dialect: 'hk' } }),
);

/** How long one search in each language takes. */
function search(text: string): number {
  const start = performance.now();
  for (const reader of readers) findWords(reader, text);
  return performance.now() - start;
}

export const figures: Figure[] = [
  {
    name: 'the first search in a dictionary that has just been opened against the next one',
    limit: 4,
    async measure() {
      for (const reader of readers) await readAhead(reader);
      return search('bread') / search('water');
    },
  },
];
