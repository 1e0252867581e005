import type { LanguageCode } from '../../src/core/language';

const WITHOUT_BLANKS: readonly LanguageCode[] = ['ja', 'th', 'yue'];
const LETTER = /[\p{L}\p{M}\p{N}]/u;
const HAS_LETTER = /\p{L}/u;

/** The places where the words of a row stand, in a text with blanks never as a part of a longer word. */
export function placesOf(token: string, text: string, language: LanguageCode): number[] {
  const hasBlanks = !WITHOUT_BLANKS.includes(language);
  const places: number[] = [];
  let from = 0;
  for (let at = text.indexOf(token); at >= 0; at = text.indexOf(token, from)) {
    const end = at + token.length;
    // After the apostrophe of “j’” the next word begins at once.
    const isWhole =
      !hasBlanks ||
      (!LETTER.test(text.charAt(at - 1)) && (token.endsWith('’') || !LETTER.test(text.charAt(end))));
    if (isWhole) places.push(at);
    from = isWhole ? end : at + 1;
  }
  return places;
}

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
  !WITHOUT_BLANKS.includes(language) && !/\s/.test(text);
