import { activeVariant } from '../../core/edition';
import { courseTexts, isForeignText } from '../courseTexts';
import { localizedContentText } from '../localizedContentText';
import { isJapaneseSourceChoice } from '../sourceChoice';
import { chineseContent } from './chineseContent';

const KANA = /[\u3041-\u30ff]/;
const QUOTED = /([“‘「【][^“”‘’「」【】]*[”’」】])/;

/** Characters that Japanese writes like Simplified Chinese. */
const LIKE_JAPANESE =
  /[会来学国画着寝写猫静数昼当医温参残体声辞礼号万机内台横脱届将断双盗与点装余虫狭争随条遥麦喫]/;

/** Korean courses cite a character for its sound or shape, Japanese ones because it is to be learned. */
function isCitedAlone(character: string): boolean {
  const edition = activeVariant();
  if (edition === 'korean') return true;
  // The server writes for all editions.
  return (edition === 'japanese' || edition === undefined) && LIKE_JAPANESE.test(character);
}

/** Whether a quotation belongs to the learning language, or is about a character. */
const isCited = (quoted: string) =>
  (quoted.length === 1 && isCitedAlone(quoted)) || KANA.test(quoted) || isForeignText(quoted);

/** Kanji with their kana endings, or a katakana word. */
const JAPANESE_WORD =
  '[\\u3400-\\u9fff々]*[\\u3041-\\u309f]+(?:[\\u3400-\\u9fff々]+[\\u3041-\\u309f]+)*|[\\u30a0-\\u30ff]+';
/** A Japanese or Cantonese word in Chinese characters alone is recognised only by the blank beside it. */
const SET_OFF_BY_BLANK = '(?<= )[\\u3400-\\u9fff]+|(?<![\\u3400-\\u9fff])[\\u3400-\\u9fff]+(?= )';
const MAY_BE_NAMED = new RegExp(`(${JAPANESE_WORD}|${SET_OFF_BY_BLANK})`);

/** Explanations also name words without quotation marks: 静か 加 な. But in 读しんそう only the kana are Japanese. */
const isNamed = (word: string) =>
  KANA.test(word)
    ? [...word].every((letter) => LIKE_JAPANESE.test(letter) || chineseContent(letter, 'zh-TW') === letter)
    : isForeignText(word);

const unquoted = (text: string): string =>
  text
    .split(MAY_BE_NAMED)
    .map((part, i) => (i % 2 === 1 && isNamed(part) ? part : chineseContent(part, 'zh-TW')))
    .join('');

/** An explanation in Traditional Chinese. What it quotes or names keeps the characters of its own language. */
export const traditionalContent = (text: string): string =>
  text
    .split(QUOTED)
    .map((part, i) => (i % 2 === 1 && isCited(part.slice(1, -1)) ? part : unquoted(part)))
    .join('');

const JAPANESE_WORDS = new RegExp(`(${JAPANESE_WORD})`);

/** A gloss that no course knows: the text between its Japanese words is Chinese. */
const japaneseGlossTraditional = (text: string): string =>
  text
    .split(JAPANESE_WORDS)
    .map((part, i) => (i % 2 === 1 ? part : traditionalContent(part)))
    .join('');

/** The same on the Japanese course, where one text may hold the characters of both languages. */
export const traditionalBesideJapanese = (text: string): string =>
  localizedContentText(text, (part) => {
    if (courseTexts().english.has(part)) return traditionalContent(part);
    return isJapaneseSourceChoice(part) ? undefined : japaneseGlossTraditional(part);
  });
