const ONE_WORD = /^[a-z\u00c0-\u024f\u0400-\u04ff\u1e00-\u1eff'’-]+$/i;

/**
 * How many lines a text that shrinks to fit may take. A single word in Latin or Cyrillic letters has one: broken anywhere,
 * its end would look like another word.
 */
export const linesFor = (text: string, most: number): number => (ONE_WORD.test(text) ? 1 : most);
