import type { ClassroomWord } from '../../core/records/word';
import { advanceTest, currentStudyWordId, type StudyFlowState, sameList, unique } from './studyFlow';

/** A run with the records of its words. */
export interface StudyWords {
  state: StudyFlowState;
  words: ClassroomWord[];
}

/** Whether weak words are being tried again. Until that is over, the run keeps its words. */
export const isRetrying = ({ stage, phase }: StudyFlowState): boolean =>
  stage === 'retry' && phase !== 'result';

/** The first word to go on with: the one on screen when it is among them. */
const goOnWith = (open: string[], current: string | undefined) =>
  current !== undefined && open.includes(current) ? current : open[0];

/** The place in a run whose words have changed: open words come in the usual order of a day. */
function placeAnew(state: StudyFlowState, current: string | undefined): StudyFlowState {
  const { reviewIds, learnIds, learnedIds, ratings } = state;
  const unrated = (ids: string[]) => ids.filter((id) => ratings[id] === undefined);
  const rated = (ids: string[]) => ids.filter((id) => ratings[id] !== undefined);
  const next: StudyFlowState = {
    ...state,
    stage: 'new',
    testQueue: learnIds,
    testedIds: rated(learnIds),
    learnIndex: 0,
    testCursor: 0,
  };

  const review = goOnWith(unrated(reviewIds), current);
  if (review !== undefined) {
    return {
      ...next,
      phase: 'test',
      stage: 'review',
      testQueue: reviewIds,
      testedIds: rated(reviewIds),
      testCursor: reviewIds.indexOf(review),
    };
  }
  const toLearn = unrated(learnIds).filter((id) => !learnedIds.includes(id));
  const learn = goOnWith(toLearn, current);
  if (learn !== undefined) return { ...next, phase: 'learn', learnIndex: learnIds.indexOf(learn) };
  const test = goOnWith(unrated(learnIds), current);
  if (test !== undefined) return { ...next, phase: 'test', testCursor: learnIds.indexOf(test) };
  return { ...next, phase: 'result' };
}

/**
 * Updates a run from the day's plan. Answered words stay, and so do new words that were begun. If the plan has not
 * changed, it returns the same state and words.
 */
export function reconcileDailyStudy(
  state: StudyFlowState,
  words: ClassroomWord[],
  dayWords: ClassroomWord[],
): StudyWords {
  if (isRetrying(state)) return { state, words };
  const isRated = (id: string) => state.ratings[id] !== undefined;
  const current = currentStudyWordId(state);

  const kept = state.learnIds.filter(
    (id) => !isRated(id) && (state.learnedIds.includes(id) || id === current),
  );
  const fresh = dayWords
    .filter((word) => word.learningType === 'new' && !isRated(word.id))
    .map(({ id }) => id);
  const toLearn = unique([...kept, ...fresh]).slice(0, Math.max(kept.length, fresh.length));
  const learnIds = unique([...state.learnIds.filter(isRated), ...toLearn]);
  const due = dayWords.filter((word) => word.learningType !== 'new').map(({ id }) => id);
  const reviewIds = unique([...state.reviewIds.filter(isRated), ...due]).filter(
    (id) => !learnIds.includes(id),
  );
  const ids = [...reviewIds, ...learnIds];
  if (state.stage !== 'retry' && sameList(ids, state.ids) && sameList(learnIds, state.learnIds)) {
    return { state, words };
  }

  const records = new Map([...dayWords, ...words].map((word) => [word.id, word]));
  const learnedIds = state.learnedIds.filter((id) => learnIds.includes(id));
  const ratings = Object.fromEntries(Object.entries(state.ratings).filter(([id]) => ids.includes(id)));
  const next = {
    ...state,
    ids,
    reviewIds,
    learnIds,
    learnedIds,
    learnPassedCount: learnedIds.length,
    ratings,
  };
  return { state: placeAnew(next, current), words: ids.flatMap((id) => records.get(id) ?? []) };
}

/** Takes words out of a run that were mastered elsewhere. */
export function removeStudyWords(
  state: StudyFlowState,
  words: ClassroomWord[],
  removedIds: string[],
): StudyWords {
  if (!state.ids.some((id) => removedIds.includes(id))) return { state, words };
  const left = (ids: string[]) => ids.filter((id) => !removedIds.includes(id));
  const placeIn = (ids: string[], id: string | undefined) => Math.max(0, id ? ids.indexOf(id) : 0);

  const learnIds = left(state.learnIds);
  const testQueue = left(state.testQueue);
  const learnedIds = left(state.learnedIds);
  const reduced: StudyFlowState = {
    ...state,
    ids: left(state.ids),
    reviewIds: left(state.reviewIds),
    learnIds,
    learnIndex: placeIn(learnIds, state.learnIds[state.learnIndex]),
    learnedIds,
    learnPassedCount: learnedIds.length,
    testQueue,
    testCursor: placeIn(testQueue, state.testQueue[state.testCursor]),
    testedIds: left(state.testedIds),
    ratings: Object.fromEntries(Object.entries(state.ratings).filter(([id]) => !removedIds.includes(id))),
  };
  const wordsLeft = words.filter(({ id }) => !removedIds.includes(id));
  if (isRetrying(state)) {
    return { state: advanceTest(reduced), words: wordsLeft };
  }
  // Empty ids make the run count as changed, whatever is left.
  return reconcileDailyStudy({ ...reduced, ids: [] }, wordsLeft, wordsLeft);
}
