/**
 * Takes the whole file's bytes and gives one string per character.
 */
export function woff2Characters(file: Buffer): string[];
