import { courseTexts } from '../courseTexts';
import { localizedContentText } from '../localizedContentText';
import { isJapaneseSourceChoice } from '../sourceChoice';
import { chineseContent } from './chineseContent';

const KANA = /[\u3041-\u30ff]/;
const QUOTED = /([“‘「【][^“”‘’「」【】]*[”’」】])/;

/** A character that is cited for its sound or shape, and whatever belongs to the learning language. */
const isCited = (quoted: string) =>
  quoted.length === 1 || KANA.test(quoted) || courseTexts().foreign.has(quoted);

/** An explanation in Traditional Chinese. What it quotes keeps the characters of its own language. */
export const traditionalContent = (text: string): string =>
  text
    .split(QUOTED)
    .map((part, i) => (i % 2 === 1 && isCited(part.slice(1, -1)) ? part : chineseContent(part, 'zh-TW')))
    .join('');

/** Kanji with their kana endings, or a katakana word. */
const JAPANESE_WORDS =
  /([\u3400-\u9fff々]*[\u3041-\u309f]+(?:[\u3400-\u9fff々]+[\u3041-\u309f]+)*|[\u30a0-\u30ff]+)/;

/** A gloss that no course knows: between its Japanese words it is Chinese. */
const traditionalGloss = (text: string): string =>
  text
    .split(JAPANESE_WORDS)
    .map((part, i) => (i % 2 === 1 ? part : traditionalContent(part)))
    .join('');

/** The same on the Japanese course, where one text may hold the characters of both languages. */
export const traditionalBesideJapanese = (text: string): string =>
  localizedContentText(text, (part) => {
    if (courseTexts().english.has(part)) return traditionalContent(part);
    return isJapaneseSourceChoice(part) ? undefined : traditionalGloss(part);
  });
