import { recordedText } from '../../../../server/sound/catalogue';
import type { LanguageCode } from '../../../core/language';
import { recordingKey } from '../../../core/sound/recordingKey';
import { wordsToKeepWhole } from '../../../dictionary/knowledge/knowledgeAtHand';
import { cutText } from '../../../lang/cutText';
import { analyzeTappedWord } from './dictionaryForm';
import { type PreparedAnswers, preparedPresentation } from './lookupPresentation';

/** A text of a page, with the rows that its author wrote for the words in it. */
export interface PressedText {
  text: string;
  rows: readonly { token: string; meaning: string }[];
}

/**
 * Presses every word of the texts. Each has an answer that can be heard, and one with a row of its own the meaning of that
 * row, whatever else the client knows of the word.
 */
export function faultsOnPressing(
  language: LanguageCode,
  texts: readonly PressedText[],
  { lookups, glosses = [], terms }: Partial<PreparedAnswers> & { terms: readonly string[] },
): string[] {
  return texts.flatMap(({ text, rows }) => {
    let end = 0;
    return cutText(text, language, terms, wordsToKeepWhole(language)).flatMap(({ kind, value: token }) => {
      const place = end;
      end += token.length;
      if (kind === 'text') return [];
      const tap = { token, contextSentence: text, place };
      const tapped = analyzeTappedWord(token, language, text, place);
      const told = preparedPresentation(tap, tapped, language, { lookups: lookups ?? [], glosses }, 'zh-CN');
      if (!told?.meaning) return `${token} in “${text}” has no answer`;
      if (!recordedText(language, recordingKey(language, told.term)))
        return `${token} in “${text}” is silent: ${told.term}`;
      const alike = rows.filter((row) => row.token.toLowerCase() === token.toLowerCase());
      // “Essen” has a row of its own beside “essen”.
      const exact = alike.filter((row) => row.token === token);
      const own = (exact.length > 0 ? exact : alike).map(({ meaning }) => meaning);
      return own.length === 0 || own.includes(told.meaning)
        ? []
        : `${token} in “${text}” is “${told.meaning}”, not “${own.join('” or “')}”`;
    });
  });
}
