/** The words of a sentence without its full stop. */
export const wordsOfSentence = (sentence: string): string[] => sentence.replace(/[.?!]$/, '').split(/\s+/);

/** Single Korean letters, as in (으)ㄹ, are no words and part none. */
export const withoutSingleLetters = (text: string): string => text.replace(/[ㄱ-ㅣ]/g, ' ');
