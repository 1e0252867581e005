/** The sounds of some letters in a row. */
export const soundsOf = (letters: readonly { r: string }[]): string => letters.map(({ r }) => r).join(' · ');
