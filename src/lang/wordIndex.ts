import { isMarkAt } from './scripts';

/** Words that are looked for at any place of a text. */
export interface WordIndex {
  words: ReadonlySet<string>;
  /** The characters that a word may begin with. */
  starts: ReadonlySet<number>;
  /** The lengths that occur, the longest first. */
  lengths: readonly number[];
}

export function wordIndex(entries: Iterable<string>): WordIndex {
  const words = new Set<string>();
  for (const entry of entries) {
    const word = entry.trim();
    if (word && !isMarkAt(word, 0)) words.add(word);
  }
  const lengths = [...new Set([...words].map((word) => word.length))].sort((a, b) => b - a);
  const starts = new Set([...words].map((word) => word.charCodeAt(0)));
  return { words, starts, lengths };
}

/** The longest word that starts here. None ends between a letter and its mark: ที is not in ที่. */
export function wordAt(
  { words, starts, lengths }: WordIndex,
  text: string,
  at: number,
  accepts: (word: string) => boolean = () => true,
): string | undefined {
  if (!starts.has(text.charCodeAt(at))) return undefined;
  for (const length of lengths) {
    const end = at + length;
    if (end > text.length || isMarkAt(text, end)) continue;
    const word = text.slice(at, end);
    if (words.has(word) && accepts(word)) return word;
  }
}

export const NO_TERMS: readonly string[] = [];

const known = new WeakMap<readonly string[], { size: number; index: WordIndex }>();

/** Screens hand over the same list for each of their texts, so it is prepared once. */
export function indexOfTerms(terms: readonly string[]): WordIndex {
  const held = known.get(terms);
  if (held?.size === terms.length) return held.index;
  const index = wordIndex(terms);
  known.set(terms, { size: terms.length, index });
  return index;
}
