import type { LanguageCode } from '../../src/core/language';
import { hasBlanks, placesOf } from '../../src/lang/wordPlaces';

const HAS_LETTER = /\p{L}/u;

/**
 * A tap on a word is answered from its row. So each word of the texts needs one, and each row has to stand in a text,
 * letter by letter. `more` are texts whose words may have a row but need none.
 */
export function rowFaults(
  texts: readonly string[],
  rows: readonly { token: string }[],
  language: LanguageCode,
  more: readonly string[] = [],
): string[] {
  const tokens = [...new Set(rows.map(({ token }) => token.toLowerCase()))];
  tokens.sort((a, b) => b.length - a.length);
  const found = new Set<string>();
  const faults: string[] = [];
  for (const text of texts) {
    const whole = text.toLowerCase();
    let rest = whole;
    for (const token of tokens) {
      const places = placesOf(token, whole, language);
      if (places.length === 0) continue;
      // A longer row may hide this one here, yet it stands in the text.
      found.add(token);
      for (const at of placesOf(token, rest, language))
        rest = rest.slice(0, at) + ' '.repeat(token.length) + rest.slice(at + token.length);
    }
    const bare = rest.split(/[^\p{L}\p{M}\p{N}’'-]+/u).filter((word) => HAS_LETTER.test(word));
    if (bare.length > 0) faults.push(`no row explains ${bare.join(', ')} in “${text}”`);
  }
  const isElsewhere = (token: string) =>
    more.some((text) => placesOf(token, text.toLowerCase(), language).length > 0);
  for (const token of tokens)
    if (!found.has(token) && !isElsewhere(token)) faults.push(`the row “${token}” stands in no text`);
  return faults;
}

/** An example that is one word explains itself. */
export const isOneWord = (text: string, language: LanguageCode): boolean =>
  hasBlanks(language) && !/\s/.test(text);
