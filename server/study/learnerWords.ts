import type { LanguageCode } from '../../src/core/language';
import type { LibraryState } from '../../src/core/records/library';
import { type Collection, collection } from '../records';
import { type Memory, memoryState } from './memory';

export interface Mistake {
  id: string;
  errorAt: string;
  /** Where the word was answered wrong. */
  module: string;
}

/** All that is known about one learner and one word; every list, plan and figure is computed from these. */
export interface LearnerWord {
  /** Missing until the word is learned, and again after a reset. */
  memory?: Memory;
  /** The learner took the word out of study. */
  mark?: 'permanent' | 'ignored';
  /** What makes the wrong-answer book; a reset leaves it alone. */
  mistakes?: Mistake[];
  /** The last mistake is made good. */
  consolidated?: boolean;
  /** How the word last went wrong. */
  lastMiss?: 0 | 1;
  /** What a guest brought along of the word. While it still is just that, the account has not studied it. */
  brought?: string;
}

export const learnerWords = (userId: string, language: LanguageCode): Collection<LearnerWord> =>
  collection(`words/${userId}/${language}`);

/** Nothing for a word that the learner has not met yet. */
export const stateOf = ({ mark, memory }: LearnerWord): LibraryState | undefined =>
  mark ?? (memory && memoryState(memory));

/** In the wrong-answer book, and not yet made good. */
export const isToConsolidate = ({ mistakes, consolidated, mark }: LearnerWord): boolean =>
  !!mistakes && !consolidated && !mark;

export const isMastered = (word: LearnerWord): boolean =>
  ['mastered', 'permanent'].includes(stateOf(word) ?? '');
