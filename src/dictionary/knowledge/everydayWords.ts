import type { LanguageCode } from '../../core/language';
import type { Bilingual } from '../../data/wordFile';
import { withEnglishPhraseForms } from '../../lang/forms/englishPhraseForms';
import { withPhraseForms as withFrenchPhraseForms } from '../../lang/forms/frenchPhrases';

/** A word that stands in nearly every text, whether a book teaches it or not. */
export interface EverydayWord {
  word: string;
  class: string;
  meaning: Bilingual;
  /** The reading, where the characters do not tell it. */
  reading?: string;
  /** Forms that follow no rule. */
  forms?: readonly string[];
}

const FILES: Record<LanguageCode, () => Promise<{ default: EverydayWord[] }>> = {
  en: () => import('../../data/en/everydayWords.json'),
  kr: () => import('../../data/kr/everydayWords.json'),
  ja: () => import('../../data/ja/everydayWords.json'),
  th: () => import('../../data/th/everydayWords.json'),
  es: () => import('../../data/es/everydayWords.json'),
  yue: () => import('../../data/yue/everydayWords.json'),
  fr: () => import('../../data/fr/everydayWords.json'),
  de: () => import('../../data/de/everydayWords.json'),
  ru: () => import('../../data/ru/everydayWords.json'),
  vi: () => import('../../data/vi/everydayWords.json'),
};

export async function loadEverydayWords(language: LanguageCode): Promise<EverydayWord[]> {
  const rows = (await FILES[language]()).default;
  if (language === 'en') return withEnglishPhraseForms(rows);
  return language === 'fr' ? withFrenchPhraseForms(rows) : rows;
}
