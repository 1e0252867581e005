import { getLearningLanguage } from '../../core/learningLanguage';
import type { Bilingual } from '../../data/schema';

type Row = readonly [term: string, meaning: Bilingual];

let words: readonly Row[] = [];

/** Brings the words that the Korean grammar lessons explain; other editions have no such list. */
export async function loadGrammarWords(): Promise<void> {
  if (getLearningLanguage() !== 'kr' || words.length > 0) return;
  words = (await import('../../data/outlines/kr/grammarWords')).grammarWords;
}

/** The same list until there is another one. */
export const grammarWordsAtHand = (): readonly Row[] => words;
