import type { LibraryCounts, LibraryRecordDay } from '../../src/core/records/library';
import { addDays } from '../../src/core/time/dates';
import type { Action } from './actions';
import { type LearnerWord, stateOf } from './learnerWords';

export function countStates(words: LearnerWord[]): Required<LibraryCounts> {
  const counts = { learned: 0, mastered: 0, permanent: 0, fuzzy: 0, forgotten: 0, ignored: 0 };
  for (const word of words) {
    const state = stateOf(word);
    if (!state) continue;
    counts[state] += 1;
    counts.learned += 1;
  }
  return counts;
}

const percent = (part: number, whole: number) => (whole ? Math.round((100 * part) / whole) : 0);

/** Ignored words count neither for nor against the learner. */
export const masteryPercent = ({ learned, mastered, permanent, ignored }: Required<LibraryCounts>): number =>
  percent(mastered + permanent, learned - ignored);

export const accuracyPercent = (actions: Action[]): number =>
  percent(actions.filter(({ rating }) => rating === 2).length, actions.length);

/** The first answer of each day to each word. */
export const firstTries = (actions: Action[]): Action[] => [
  ...new Map(actions.toReversed().map((action) => [`${action.day} ${action.wordId}`, action])).values(),
];

export const studyDays = (actions: Action[]): number => new Set(actions.map(({ day }) => day)).size;

/** The last two weeks: each word counts once a day, and as new on the day on which it was learned. */
export function recordOfDays(actions: Action[], today: string): LibraryRecordDay[] {
  return Array.from({ length: 14 }, (_, i) => {
    const date = addDays(today, i - 13);
    const ofDay = actions.filter(({ day }) => day === date);
    const learned = new Set(ofDay.filter(({ isNew }) => isNew).map(({ wordId }) => wordId));
    const all = new Set(ofDay.map(({ wordId }) => wordId));
    return { date, new: learned.size, review: all.size - learned.size };
  });
}
