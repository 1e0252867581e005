/** How many of the characters still to write the best candidate begins with. */
export function matchRecognizedPrefix(candidates: string[], remaining: string[]): number {
  const lengths = candidates.map((candidate) => {
    const chars = [...candidate.trim()];
    const different = remaining.findIndex((char, i) => char !== chars[i]);
    return different < 0 ? remaining.length : different;
  });
  return Math.max(0, ...lengths);
}
