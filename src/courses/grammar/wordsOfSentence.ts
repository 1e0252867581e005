/** The words of a sentence without its full stop. */
export const wordsOfSentence = (sentence: string): string[] => sentence.replace(/[.?!]$/, '').split(/\s+/);
