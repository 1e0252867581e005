import type { LookupPiece } from './lookupPieces';

/** Known words that a cutter takes apart, by their first piece: พรุ่ง|นี้. The longest come first. */
export type TornWords = ReadonlyMap<string, readonly (readonly string[])[]>;

export function tornWords(words: Iterable<string>, cut: (text: string) => readonly LookupPiece[]): TornWords {
  const torn = new Map<string, string[][]>();
  for (const word of words) {
    const pieces = cut(word).map(({ value }) => value);
    const [first] = pieces;
    if (first === undefined || pieces.length < 2) continue;
    const others = torn.get(first) ?? [];
    others.push(pieces);
    torn.set(first, others);
  }
  for (const others of torn.values()) others.sort((a, b) => b.length - a.length);
  return torn;
}

const isAt = (word: readonly string[], pieces: readonly LookupPiece[], at: number): boolean =>
  word.every((part, i) => pieces[at + i]?.value === part);

/** The same pieces, in which known words stay whole. */
export function joinTornWords(pieces: LookupPiece[], torn: TornWords): LookupPiece[] {
  /** Most texts hold no such word, and keep their list. */
  let joined: LookupPiece[] | null = null;
  for (let at = 0; at < pieces.length; at += 1) {
    const piece = pieces[at] as LookupPiece;
    const word = torn.get(piece.value)?.find((one) => isAt(one, pieces, at));
    if (word) {
      joined ??= pieces.slice(0, at);
      joined.push({ kind: 'token', value: word.join('') });
      at += word.length - 1;
    } else joined?.push(piece);
  }
  return joined ?? pieces;
}
