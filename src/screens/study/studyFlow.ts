/*
 * Moves a learner through a day's words as a pure state machine. Review words are tested first,
 * new words are then learned and tested, and chosen words can be tried again from the result. The
 * reducer hands each action to a small function that returns either a new state or, for a step
 * that is not possible, the same object, so callers can compare by identity. Ratings last for the
 * whole run, while the tested ids cover only the current test; most rules here rest on that
 * difference.
 */
import type { StudyTier } from '../../core/records/study';

/** Where a run of study words stands. */
export interface StudyFlowState {
  phase: 'learn' | 'test' | 'result';
  /** Review words are tested first, then new words are learned and tested, then weak words may be tried again. */
  stage: 'review' | 'new' | 'retry';
  /**
   * Holds each word once, in the order given. The review and learn lists split it between them and
   * keep that order.
   */
  ids: string[];
  reviewIds: string[];
  learnIds: string[];
  learnIndex: number;
  /**
   * Set together with the learned ids and equal to their number.
   */
  learnPassedCount: number;
  /**
   * In the order of learning, which differs from the list after a jump.
   */
  learnedIds: string[];
  /**
   * The words of the current test only: the reviews, the new words or the retry selection.
   */
  testQueue: string[];
  testCursor: number;
  /** Answered in the current test. */
  testedIds: string[];
  /**
   * Kept from test to test; an answer in a retry replaces the earlier tier.
   */
  ratings: Record<string, StudyTier>;
}

export type StudyFlowAction =
  | { type: 'INIT'; ids: string[]; learnIds: string[] }
  | { type: 'RESTORE'; state: StudyFlowState }
  | { type: 'PREV_LEARN' | 'NEXT_LEARN' | 'GO_TEST' | 'TEST_PREV' }
  | { type: 'TEST_NEXT'; id: string; tier: StudyTier }
  | { type: 'RETRY_AGAIN'; queue: string[] }
  | { type: 'JUMP'; phase: 'learn' | 'test'; index: number; id?: string };

export const initialStudyFlowState: StudyFlowState = {
  phase: 'learn',
  stage: 'new',
  ids: [],
  reviewIds: [],
  learnIds: [],
  learnIndex: 0,
  learnPassedCount: 0,
  learnedIds: [],
  testQueue: [],
  testCursor: 0,
  testedIds: [],
  ratings: {},
};

/**
 * Keeps the first place of each id: R, S, R becomes R, S.
 */
export const unique = (ids: string[]) => [...new Set(ids)];
/**
 * The order counts, so the same ids in another order are not the same list.
 */
export const sameList = (a: string[], b: string[]) =>
  a.length === b.length && a.every((id, i) => id === b[i]);
export const isRated = ({ ratings }: StudyFlowState, id: string) => ratings[id] !== undefined;
const ratedOf = (state: StudyFlowState, ids: string[]) => ids.filter((id) => isRated(state, id));

/** The word on screen; none on the result page. */
export function currentStudyWordId(state: StudyFlowState): string | undefined {
  // An index outside the list gives undefined, as with an empty learn list.
  if (state.phase === 'learn') return state.learnIds[state.learnIndex];
  return state.phase === 'test' ? state.testQueue[state.testCursor] : undefined;
}

/** Goes to the first unanswered word of the test, or to the next stage after the last one. */
export function advanceTest(state: StudyFlowState): StudyFlowState {
  // The search starts at the front of the queue and not at the cursor, so a word that was passed
  // over is still found after looking back.
  const open = state.testQueue.findIndex((id) => !state.testedIds.includes(id));
  if (open >= 0) return { ...state, phase: 'test', testCursor: open };
  if (state.stage !== 'review' || state.learnIds.length === 0) return { ...state, phase: 'result' };
  // Only the review stage gets here, and the stage becomes new at this point, so the call to
  // itself below happens at most once. It runs when the new words are already learned.
  const next = withNewWordTest(state);
  const unlearned = firstUnlearned(next);
  return unlearned >= 0 ? { ...next, phase: 'learn', learnIndex: unlearned } : advanceTest(next);
}

/**
 * Gives -1 when no word is left to learn, which includes an empty list.
 */
const firstUnlearned = ({ learnIds, learnedIds }: StudyFlowState) =>
  learnIds.findIndex((id) => !learnedIds.includes(id));

/**
 * New words that already have a rating start as tested, so the test does not ask for them again.
 */
const withNewWordTest = (state: StudyFlowState): StudyFlowState => ({
  ...state,
  stage: 'new',
  testQueue: state.learnIds,
  testedIds: ratedOf(state, state.learnIds),
  testCursor: 0,
});

function start(given: string[], newIds: string[]): StudyFlowState {
  const ids = unique(given);
  // Filtering the given ids keeps their order and ignores new ids that are not among them.
  const learnIds = ids.filter((id) => newIds.includes(id));
  const reviewIds = ids.filter((id) => !newIds.includes(id));
  const words = { ...initialStudyFlowState, ids, learnIds, reviewIds };
  if (reviewIds.length > 0) return { ...words, stage: 'review', phase: 'test', testQueue: reviewIds };
  // Without reviews the stage stays new, as in the initial state. With no words at all the run
  // goes straight to the result.
  return { ...words, testQueue: learnIds, phase: learnIds.length > 0 ? 'learn' : 'result' };
}

function passLearnWord(state: StudyFlowState): StudyFlowState {
  const id = state.learnIds[state.learnIndex];
  if (state.phase !== 'learn' || !id) return state;
  const learnedIds = unique([...state.learnedIds, id]);
  const next = { ...state, learnedIds, learnPassedCount: learnedIds.length };
  // Looks from the front again: after learning Y first out of X, Y, Z, the next word is X.
  const unlearned = firstUnlearned(next);
  return unlearned >= 0 ? { ...next, learnIndex: unlearned } : advanceTest(withNewWordTest(next));
}

function answer(state: StudyFlowState, id: string, tier: StudyTier): StudyFlowState {
  // The answer has to be for the word on screen. A second tap that still carries the previous id
  // changes nothing.
  if (state.phase !== 'test' || state.testQueue[state.testCursor] !== id) return state;
  // A word that was answered in this test keeps its first answer.
  if (state.testedIds.includes(id)) return advanceTest(state);
  return advanceTest({
    ...state,
    ratings: { ...state.ratings, [id]: tier },
    testedIds: [...state.testedIds, id],
  });
}

function retry(state: StudyFlowState, queue: string[]): StudyFlowState {
  // Repeated ids and ids outside the run are dropped; if nothing is left, the run stays where it
  // is.
  const testQueue = unique(queue).filter((id) => state.ids.includes(id));
  if (testQueue.length === 0) return state;
  // The ratings stay, but with no tested ids each queued word is open for a new answer.
  return { ...state, phase: 'test', stage: 'retry', testQueue, testCursor: 0, testedIds: [] };
}

function jumpToLearn(state: StudyFlowState, index: number): StudyFlowState {
  // An index without a word is refused, and so is any learning while a review word has no rating.
  if (!state.learnIds[index] || !state.reviewIds.every((id) => isRated(state, id))) return state;
  return { ...state, phase: 'learn', learnIndex: index };
}

function jumpToTest(state: StudyFlowState, target: string | undefined): StudyFlowState {
  if (!target) return state;
  const isReview = state.reviewIds.includes(target);
  // New words can be tested only after the reviews are rated and the new words are learned. Review
  // words are exempt and can be reopened at any time outside a retry.
  const newWordsWait = state.reviewIds.some((id) => !isRated(state, id)) || firstUnlearned(state) >= 0;
  if (!isReview && newWordsWait) return state;

  const inRetry = state.stage === 'retry';
  // A retry keeps its own queue, so a word outside it is refused below, review words included.
  const testQueue = inRetry ? state.testQueue : isReview ? state.reviewIds : state.learnIds;
  const testCursor = testQueue.indexOf(target);
  if (testCursor < 0) return state;
  return {
    ...state,
    phase: 'test',
    stage: inRetry ? 'retry' : isReview ? 'review' : 'new',
    testQueue,
    testedIds: inRetry ? state.testedIds : ratedOf(state, testQueue),
    testCursor,
  };
}

/** All steps that a learner can take. An impossible step returns the same state. */
export function studyFlowReducer(state: StudyFlowState, action: StudyFlowAction): StudyFlowState {
  switch (action.type) {
    case 'INIT':
      return start(action.ids, action.learnIds);
    case 'RESTORE':
      return action.state;
    case 'PREV_LEARN':
      if (state.phase !== 'learn' || state.learnIndex <= 0) return state;
      // Looking back does not unlearn a word, and the next step goes on to the first word not yet
      // learned.
      return { ...state, learnIndex: state.learnIndex - 1 };
    case 'NEXT_LEARN':
    case 'GO_TEST':
      return passLearnWord(state);
    case 'TEST_PREV':
      if (state.phase !== 'test' || state.testCursor <= 0) return state;
      return { ...state, testCursor: state.testCursor - 1 };
    case 'TEST_NEXT':
      return answer(state, action.id, action.tier);
    case 'RETRY_AGAIN':
      return retry(state, action.queue);
    case 'JUMP':
      return action.phase === 'learn'
        ? jumpToLearn(state, action.index)
        : jumpToTest(state, action.id ?? state.testQueue[action.index]);
    default:
      return state;
  }
}

/** The answer that a word got in the current test. */
export const currentRunTier = (state: StudyFlowState, id: string): StudyTier | undefined =>
  state.testedIds.includes(id) ? state.ratings[id] : undefined;

/** The rating that the server knows a tier by. */
export const tierToRating = (tier: string): 0 | 1 | 2 => (tier === 'good' ? 2 : tier === 'hard' ? 1 : 0);

/**
 * Undoes the mapping above: 2 gives good, 1 gives hard and 0 gives again. Values over 2 count as
 * good, and whatever else is left counts as again.
 */
export const ratingToTier = (rating: number): StudyTier =>
  rating >= 2 ? 'good' : rating === 1 ? 'hard' : 'again';

/**
 * Compared as parts of the error message, so text around them does no harm, but a change in the
 * server's wording would end the match.
 */
const CONFLICTS = ['操作ID与原提交内容不一致', 'practice action ID was reused with a different payload'];

/** The server already holds a rating under this action id, and another one than was sent now. */
export const isActionConflictError = (error: unknown): boolean =>
  error instanceof Error && CONFLICTS.some((text) => error.message.includes(text));
