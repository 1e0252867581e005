export interface ChoiceOrder<Option> {
  options: Option[];
  /** Where the right option is shown. */
  answerIndex: number;
  /** The authored place of each shown option. */
  originalIndexes: number[];
}

/** Spreads a seed over all 32-bit numbers. */
function hash(seed: string): number {
  let h = 0x811c9dc5;
  for (let i = 0; i < seed.length; i++) h = Math.imul(h ^ seed.charCodeAt(i), 0x01000193);
  h = Math.imul(h ^ (h >>> 16), 0x85ebca6b);
  h = Math.imul(h ^ (h >>> 13), 0xc2b2ae35);
  return (h ^ (h >>> 16)) >>> 0;
}

/**
 * Authors often put the right option first. The seed names the question, so its options begin elsewhere, yet at the
 * same place on every visit and device.
 */
export function stableChoiceOrder<Option>(
  options: readonly Option[],
  answerIndex: number,
  seed: string,
): ChoiceOrder<Option> {
  const count = options.length;
  const isValid = answerIndex >= 0 && answerIndex < count;
  const first = isValid && count > 1 ? hash(seed) % count : 0;
  const originalIndexes = options.map((_, i) => (i + first) % count);
  return {
    options: originalIndexes.map((i) => options[i] as Option),
    answerIndex: isValid ? (answerIndex - first + count) % count : 0,
    originalIndexes,
  };
}
