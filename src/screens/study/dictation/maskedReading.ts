/** How many characters a learner has to write. */
export const countNonBlank = (chars: string[]): number => chars.filter((char) => char.trim() !== '').length;

/** Stands in for the reading of a word that must not be seen: a dot a character. */
export function koreanMaskedReading(chars: string[]): string {
  const dots = Array.from({ length: Math.max(1, countNonBlank(chars)) }, () => '\u00b7');
  return `[ ${dots.join(' ')} ]`;
}
