import { spread } from '../../core/spread';

export interface ChoiceOrder<Option> {
  options: Option[];
  /** Where the right option is shown. */
  answerIndex: number;
  /** The authored place of each shown option. */
  originalIndexes: number[];
}

/**
 * Authors often put the right option first. The seed names the question, so that its options begin elsewhere, at the
 * same place on every visit and device.
 */
export function stableChoiceOrder<Option>(
  options: readonly Option[],
  answerIndex: number,
  seed: string,
): ChoiceOrder<Option> {
  const count = options.length;
  const isValid = answerIndex >= 0 && answerIndex < count;
  const first = isValid && count > 1 ? spread(seed) % count : 0;
  const originalIndexes = options.map((_, i) => (i + first) % count);
  return {
    options: originalIndexes.map((i) => options[i] as Option),
    answerIndex: isValid ? (answerIndex - first + count) % count : 0,
    originalIndexes,
  };
}
