/** A word is longer than a letter, and has to fit into the same place. `sizes` begins with that of one letter. */
export function glyphSize(front: string, sizes: readonly number[] = [64, 64, 56, 44]): number {
  return sizes[[...front].length - 1] ?? sizes.at(-1) ?? 0;
}
