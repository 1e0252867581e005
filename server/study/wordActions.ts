import type { LibraryWordAction } from '../../src/core/records/library';
import { addDays } from '../../src/core/time/dates';
import { isToConsolidate, type LearnerWord } from './learnerWords';
import { withMistake } from './practise';

/** Back among the forgotten: reviewed again from tomorrow on, whatever was known before. */
export function asForgotten({ mark: _, ...word }: LearnerWord, today: string): LearnerWord {
  const memory = word.memory && {
    ...word.memory,
    rating: 0 as const,
    streak: 0,
    interval: 1,
    due: addDays(today, 1),
  };
  return { ...word, memory, consolidated: false };
}

const unmarked = ({ mark: _, ...word }: LearnerWord): LearnerWord => word;

/** What the learner may decide about a word. Taking it out of study keeps its schedule for its return. */
export const WORD_ACTIONS: Record<
  LibraryWordAction,
  (word: LearnerWord, today: string, now: number) => LearnerWord
> = {
  permanent: (word) => ({ ...word, mark: 'permanent' }),
  ignore: (word) => ({ ...word, mark: 'ignored' }),
  resume: unmarked,
  unignore: unmarked,
  relearn: ({ memory: _, ...word }) => unmarked(word),
  // A word that is marked is in no list of missed ones. One that is there is not missed once more: the answer got lost.
  wrong: (word, _, now) => (isToConsolidate(word) ? word : withMistake(unmarked(word), 0, 'vocabulary', now)),
};
