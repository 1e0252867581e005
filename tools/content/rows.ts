import type { LanguageCode } from '../../src/core/language';

const WITHOUT_BLANKS: readonly LanguageCode[] = ['ja', 'th', 'yue'];
const LETTER = '[\\p{L}\\p{M}\\p{N}]';
const HAS_LETTER = /\p{L}/u;

const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * A tap on a word is answered from its row. So each word of the texts needs one, and each row has to stand in a text,
 * letter by letter.
 */
export function rowFaults(
  texts: readonly string[],
  rows: readonly { token: string }[],
  language: LanguageCode,
): string[] {
  const tokens = [...new Set(rows.map(({ token }) => token))].sort((a, b) => b.length - a.length);
  const hasBlanks = !WITHOUT_BLANKS.includes(language);
  const found = new Set<string>();
  const faults: string[] = [];
  for (const text of texts) {
    let rest = text;
    for (const token of tokens) {
      // After the apostrophe of “j’” the next word begins at once.
      const end = hasBlanks && !token.endsWith('’') ? `(?!${LETTER})` : '';
      const place = new RegExp((hasBlanks ? `(?<!${LETTER})` : '') + literally(token) + end, 'giu');
      // A longer row may hide this one here, yet it stands in the text.
      if (place.test(text)) found.add(token);
      rest = rest.replace(place, ' ');
    }
    const bare = rest.split(/[^\p{L}\p{M}\p{N}’'-]+/u).filter((word) => HAS_LETTER.test(word));
    if (bare.length > 0) faults.push(`no row explains ${bare.join(', ')} in “${text}”`);
  }
  for (const token of tokens) if (!found.has(token)) faults.push(`the row “${token}” stands in no text`);
  return faults;
}

/** An example that is one word explains itself. */
export const isOneWord = (text: string, language: LanguageCode): boolean =>
  !WITHOUT_BLANKS.includes(language) && !/\s/.test(text);
