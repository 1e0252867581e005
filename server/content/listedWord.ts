import type { WordEntry } from '../../src/data/wordFile';
import { cantoneseSpelling } from '../../src/dictionary/cantoneseForm';
import { wordMeaning } from '../../src/dictionary/wordBook';
import type { Reader } from './planWord';

export interface ListedWord {
  word: string;
  reading: string;
  translation: string;
}

/**
 * What a list shows of a word, and is searched for. A search asks every word of a book for it, so nothing else of the
 * entry is put together.
 */
export function listedWord(entry: WordEntry, { language, locale, cantonese }: Reader): ListedWord {
  const { word, reading } = language === 'yue' ? cantoneseSpelling(entry, cantonese) : entry;
  return { word, reading: entry.kana || reading, translation: wordMeaning(entry, locale) };
}
