import type { WordSearchHit } from '../../../core/records/search';

const EXACT = 0;
const BEGINS = 1;
const OTHER = 2;

/** Puts words that equal the term first, then those that begin with it. The others keep the server's order. */
export function rankWords(words: WordSearchHit[], text: string): WordSearchHit[] {
  const term = text.trim().toLocaleLowerCase();
  function classOf({ word, reading, pronunciation }: WordSearchHit): number {
    // Thai readings have tones that nobody types: one without any would come before the word that is meant.
    const readings = /\p{Script=Thai}/u.test(word) ? [] : [reading, pronunciation];
    const names = [word, ...readings].map((name) => (name ?? '').trim().toLocaleLowerCase());
    if (!term) return OTHER;
    if (names.includes(term)) return EXACT;
    return names.some((name) => name.startsWith(term)) ? BEGINS : OTHER;
  }
  return words
    .map((word) => ({ word, place: classOf(word) }))
    .sort((a, b) => a.place - b.place)
    .map(({ word }) => word);
}
