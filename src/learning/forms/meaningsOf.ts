/** What a word means in all its senses, in one line. */
export const meaningsOf = (senses?: { translation?: string }[] | null): string =>
  (senses ?? []).flatMap(({ translation }) => translation || []).join('；');
