/** A word is longer than a letter, and has to fit into the same place. */
export function glyphSize(front: string, [short, three, long]: readonly number[] = [64, 56, 44]): number {
  const { length } = [...front];
  return (length <= 2 ? short : length === 3 ? three : long) ?? 44;
}
