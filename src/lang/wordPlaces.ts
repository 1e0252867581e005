const WITHOUT_BLANKS = new Set(['ja', 'th', 'yue']);
const LETTER = /[\p{L}\p{M}\p{N}]/u;

/** Whether blanks part the words of a language. */
export const hasBlanks = (language: string): boolean => !WITHOUT_BLANKS.has(language);

/** Where a word stands in a text. Where blanks part the words, it is never a part of a longer one. */
export function placesOf(word: string, text: string, language: string): number[] {
  const isAnywhere = !hasBlanks(language);
  const places: number[] = [];
  let from = 0;
  for (let at = text.indexOf(word); at >= 0; at = text.indexOf(word, from)) {
    const end = at + word.length;
    // After the apostrophe of “j’” the next word begins at once.
    const isWhole =
      isAnywhere ||
      (!LETTER.test(text.charAt(at - 1)) && (word.endsWith('’') || !LETTER.test(text.charAt(end))));
    if (isWhole) places.push(at);
    from = isWhole ? end : at + 1;
  }
  return places;
}
