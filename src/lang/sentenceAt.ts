/** No sentence ends after “Mr.”, nor within the German date “4. Juni”. */
const END =
  /(?<!\b(?:Mrs?|Ms|Dr|St))(?<!\d(?=\. (?:Januar|Februar|März|April|Mai|Juni|Juli|August|September|Oktober|November|Dezember)))[.!?…][^\p{L}\p{N}\s]*\s+|[。！？][」』”）]*|\n/gu;

/** The sentence of a text that holds a place, and the place within it. */
export function sentenceAt(text: string, place: number): { sentence: string; place: number } {
  let start = 0;
  for (const { 0: end, index } of text.matchAll(END)) {
    if (index + end.length > place)
      return { sentence: text.slice(start, index + end.length), place: place - start };
    start = index + end.length;
  }
  return { sentence: text.slice(start), place: place - start };
}
