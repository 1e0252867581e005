import type { LanguageCode } from '../../core/language';

/**
 * Words without a meaning, which stay whole all the same: a press on “khởi hành”, to depart, asks the network, and its
 * second syllable is not told to be an onion. A word that stands in a text of ours needs a row in `everydayWords.json`.
 */
const FILES: Partial<Record<LanguageCode, () => Promise<{ default: string[] }>>> = {
  ja: () => import('../../data/ja/words.json'),
  th: () => import('../../data/th/words.json'),
  vi: () => import('../../data/vi/words.json'),
  yue: () => import('../../data/yue/words.json'),
};

export const loadUnexplainedWords = async (language: LanguageCode): Promise<readonly string[]> =>
  (await FILES[language]?.())?.default ?? [];
