import type { GrammarPointFile } from '../../src/data/grammarFile';
import type { Bilingual } from '../../src/data/schema';

/** The words that a grammar course explains, as long as they mean the same wherever they stand. */
export function grammarWords(points: readonly GrammarPointFile[]): [term: string, meaning: Bilingual][] {
  const meanings = new Map<string, Map<string, Bilingual>>();
  for (const { term, meaning } of points.flatMap(({ words }) => words)) {
    meanings.set(term, (meanings.get(term) ?? new Map()).set(meaning.zh, meaning));
  }
  return [...meanings].flatMap(([term, [...all]]): [string, Bilingual][] => {
    const [only] = all;
    return only && all.length === 1 ? [[term, only[1]]] : [];
  });
}
