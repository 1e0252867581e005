import type { LanguageCode, UiLocale } from '../../core/language';
import { chineseAsWritten } from '../../i18n/traditional/chineseContent';
import { foreignParts, type TextPart } from '../../lang/foreignParts';

/** Japanese shares most Traditional characters. These it writes otherwise, or not in these words. */
const NOT_JAPANESE =
  /[這讀還沒麼說從對讓嗎樣邊實變當來內應據聽]|前後|後面|以為|換[了成]|看見|就選|請用|目標用|動作用|動詞(?=ま)/g;

interface ExplainedParts {
  parts: TextPart[];
  /** The text as the rules for its words know it, which are written in Simplified Chinese. */
  context: string;
}

/** An explanation in pieces: its own words, and those of the learning language. */
export function explainedParts(text: string, language: LanguageCode, locale: UiLocale): ExplainedParts {
  const asWritten = (characters: string) => chineseAsWritten(characters, locale);
  const isJapanese = language === 'ja';
  const plain = isJapanese ? text.replace(NOT_JAPANESE, asWritten) : asWritten(text);
  let end = 0;
  const parts = foreignParts(plain, language).map((part) => {
    const start = end;
    end += part.text.length;
    // Cantonese words keep their own characters.
    return isJapanese && part.isForeign ? part : { ...part, text: text.slice(start, end) };
  });
  const context = parts.map((part) => (part.isForeign ? part.text : asWritten(part.text))).join('');
  return { parts, context };
}
