/** A piece of a text whose words can be looked up. The values of all pieces give the text back. */
export interface LookupPiece {
  kind: 'token' | 'text';
  value: string;
}

/** Appends a piece; what stands between two tokens stays together. */
export function addPiece(pieces: LookupPiece[], kind: LookupPiece['kind'], value: string): void {
  const last = pieces.at(-1);
  if (kind === 'text' && last?.kind === 'text') last.value += value;
  else if (value) pieces.push({ kind, value });
}

export function addPieces(pieces: LookupPiece[], more: readonly LookupPiece[]): void {
  for (const { kind, value } of more) addPiece(pieces, kind, value);
}
