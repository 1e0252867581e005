/** Cuts a phrase into pieces that are known, each as long as may be. Nothing if one is unknown. */
export function cut<Piece>(
  parts: readonly string[],
  knownAs: (parts: readonly string[]) => Piece | undefined,
  isSkipped = (_part: string) => false,
): Piece[] | undefined {
  const [first] = parts;
  if (first === undefined) return [];
  for (let end = parts.length; end > 0; end--) {
    const piece = knownAs(parts.slice(0, end));
    const rest = piece && cut(parts.slice(end), knownAs, isSkipped);
    if (rest) return [piece, ...rest];
  }
  return isSkipped(first) ? cut(parts.slice(1), knownAs, isSkipped) : undefined;
}
