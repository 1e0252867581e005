import { normalizeLearningLanguage } from '../core/language';
import { isForeignText } from './courseTexts';

const UNIT = '[時分日月年]';
const JAPANESE_LABELS = new Set(['一番', '一類', '二類', '三類', '簡体のみ']);
const JAPANESE_NUMBER = new RegExp(`^(?:(?:[0-9０-９]+${UNIT})+|[一二三四五六七八九十百千零〇]+${UNIT}?)$`);
const KANA = /[\u3040-\u30ff]/;
const ONLY_SIMPLIFIED =
  /[这该为与从们词语课练读变级讲场错题双发构连组进阶适请员时较个吗说认别对样业过两经实处听边类还让简应习汉汇见爱阴阳气亲]/;

export const isJapanese = (language: string): boolean => normalizeLearningLanguage(language) === 'ja';

/** Whether a quiz option is written in Japanese, and so has to stay as it is. */
export const isJapaneseSourceChoice = (text: string): boolean =>
  JAPANESE_LABELS.has(text) || JAPANESE_NUMBER.test(text) || (KANA.test(text) && !ONLY_SIMPLIFIED.test(text));

/** The same for Cantonese, which only the courses themselves can tell from Chinese. */
export const isCantoneseSourceChoice = isForeignText;

/**
 * Whether a quiz option belongs to the learning language. Kanji alone look like Chinese, so the words that the courses
 * teach count too: translated, they would give the answer away.
 */
export function isSourceChoice(text: string, language: string): boolean {
  if (isJapanese(language)) return isJapaneseSourceChoice(text) || isForeignText(text);
  return language === 'yue' && isCantoneseSourceChoice(text);
}
