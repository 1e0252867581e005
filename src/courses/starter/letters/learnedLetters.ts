import type { StarterContent } from './letterRecords';

/** The letters of the alphabet that stand in finished lessons. Finals are no letters of their own. */
export function learnedLetters(
  { lessons, allLetters }: StarterContent,
  done: ReadonlySet<string>,
): Set<string> {
  const alphabet = new Set(allLetters.map(({ main }) => main));
  const learned = lessons.flatMap(({ id, letters }) => (done.has(id) ? letters : []));
  return new Set(learned.flatMap(({ main }) => (alphabet.has(main) ? main : [])));
}
