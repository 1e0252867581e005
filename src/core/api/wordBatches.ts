/** So many words the server answers for at once. */
export const WORDS_A_REQUEST = 200;

export const chunks = <T>(items: T[], size: number): T[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, i) => items.slice(i * size, (i + 1) * size));
