/*
 * Plays whole study runs through the reducer and checks where each one ends up, then does the same
 * for the functions that rebuild a run when its plan changes. Words are single letters, so a run
 * is written as a string, and a helper reduces a state to its phase, stage and current word. Steps
 * that must change nothing are checked by identity, not by equal content.
 */
import { expect, test } from 'vitest';
import type { StudyTier } from '../../core/records/study';
import type { ClassroomWord, LearningType } from '../../core/records/word';
import {
  currentRunTier,
  currentStudyWordId,
  initialStudyFlowState,
  type StudyFlowAction,
  type StudyFlowState,
  studyFlowReducer,
} from './studyFlow';
import { reconcileDailyStudy, removeStudyWords } from './studyFlowRebuild';

/**
 * Folds the actions from left to right, each one acting on the state that the one before it left.
 */
const run = (state: StudyFlowState, ...actions: StudyFlowAction[]) => actions.reduce(studyFlowReducer, state);
/**
 * Each letter becomes an id: 'RSX' with 'X' gives the ids R, S and X, of which X is new.
 */
const start = (ids: string, learnIds = '') =>
  run(initialStudyFlowState, { type: 'INIT', ids: [...ids], learnIds: [...learnIds] });
const rate = (id: string, tier: StudyTier): StudyFlowAction => ({ type: 'TEST_NEXT', id, tier });
const NEXT: StudyFlowAction = { type: 'NEXT_LEARN' };
const toLearn = (index: number): StudyFlowAction => ({ type: 'JUMP', phase: 'learn', index });
/**
 * The id decides here; the index is used only when an action carries no id.
 */
const toTest = (id: string): StudyFlowAction => ({ type: 'JUMP', phase: 'test', index: 0, id });

/** Where a run stands, in one line. */
const place = (state: StudyFlowState) =>
  [state.phase, state.stage, currentStudyWordId(state)].filter(Boolean).join(' ');

const words = (ids: string, learningType: LearningType): ClassroomWord[] =>
  [...ids].map((id) => ({ id, word: id, translation: '', classes: [], learningType }));

test('an ordinary day: review, learn, test, result, and the weak words once more', () => {
  // The second R is a duplicate and Z is not among the ids, so neither gets into the run.
  const first = start('RSXYR', 'XYZ');
  expect(first).toMatchObject({ ids: ['R', 'S', 'X', 'Y'], testQueue: ['R', 'S'], learnIds: ['X', 'Y'] });
  expect(place(first)).toBe('test review R');

  const learning = run(first, rate('R', 'good'), rate('S', 'again'));
  expect(place(learning)).toBe('learn new X');
  expect(learning.testQueue).toEqual(['X', 'Y']);
  // The first step passes X and the second passes Y. Both actions do the same, and the test begins
  // because no word is left to learn.
  const testing = run(learning, NEXT, { type: 'GO_TEST' });
  expect(place(testing)).toBe('test new X');
  const result = run(testing, rate('X', 'hard'), rate('Y', 'good'));
  expect(place(result)).toBe('result new');

  // Q does not belong to the run and S is asked for twice, which leaves S and X.
  const retry = run(result, { type: 'RETRY_AGAIN', queue: ['S', 'X', 'Q', 'S'] });
  expect(retry).toMatchObject({ stage: 'retry', testQueue: ['S', 'X'], testedIds: [] });
  // S still has its rating from the review, but it has no answer in this test yet.
  expect(currentRunTier(retry, 'S')).toBeUndefined();
  const better = run(retry, rate('S', 'good'));
  expect([better.ratings.S, currentRunTier(better, 'S'), place(better)]).toEqual([
    'good',
    'good',
    'test retry X',
  ]);
  expect(place(run(better, rate('X', 'good')))).toBe('result retry');
});

test('a day may have only review words or only new ones', () => {
  expect(place(run(start('R'), rate('R', 'good')))).toBe('result review');
  expect(place(start('X', 'X'))).toBe('learn new X');
  // An empty run has nothing to test or learn, so it starts on the result page.
  expect(place(start(''))).toBe('result new');
});

test('what is not possible changes nothing', () => {
  const review = start('RSXY', 'XY');
  // Both reviews are answered, so the run stands at X, the first of two new words.
  const learning = run(review, rate('R', 'good'), rate('S', 'good'));
  const retrying = run(learning, { type: 'RETRY_AGAIN', queue: ['S'] });
  const refused: [StudyFlowState, StudyFlowAction][] = [
    [review, rate('S', 'good')],
    [review, NEXT],
    [review, toLearn(0)],
    [review, toTest('X')],
    [review, { type: 'TEST_PREV' }],
    [learning, { type: 'PREV_LEARN' }],
    [learning, toTest('X')],
    [learning, toLearn(2)],
    [learning, { type: 'RETRY_AGAIN', queue: ['Q'] }],
    [retrying, toTest('R')],
  ];
  // An equal copy would fail here: refusing a step means handing back the very same object.
  for (const [state, action] of refused) expect(studyFlowReducer(state, action)).toBe(state);
});

test('looking back keeps the first answer and leads on to what is still open', () => {
  // Going back shows R again, but its second answer is ignored and the run returns to S.
  const review = run(start('RST'), rate('R', 'good'), { type: 'TEST_PREV' }, rate('R', 'again'));
  expect([review.ratings.R, place(review)]).toEqual(['good', 'test review S']);

  // Y is passed first, so the next step goes back to X, which was skipped, and not on to Z.
  const learning = run(start('XYZ', 'XYZ'), toLearn(1), NEXT);
  expect([learning.learnedIds, place(learning)]).toEqual([['Y'], 'learn new X']);

  const result = run(start('RS'), rate('R', 'good'), rate('S', 'hard'));
  const back = run(result, toTest('R'));
  // Both words count as tested after the jump, because the list is filled again from the ratings.
  expect([place(back), back.testedIds]).toEqual(['test review R', ['R', 'S']]);
  expect(place(run(back, rate('R', 'again')))).toBe('result review');
});

test('a plan that has changed replaces what was not begun', () => {
  // A and B are learned and C is on screen, while D and E are not begun.
  const state = run(start('ABCDE', 'ABCDE'), NEXT, NEXT);
  const before = words('ABCDE', 'new');
  // C stays although the new plan lacks it, D and E go, and F is not taken in.
  const after = reconcileDailyStudy(state, before, words('ABF', 'new'));
  expect([after.state.learnIds, place(after.state)]).toEqual([['A', 'B', 'C'], 'learn new C']);
  expect(after.words.map(({ id }) => id)).toEqual(['A', 'B', 'C']);

  // A review word that joins the plan goes first, so the run leaves learning and tests R.
  const due = reconcileDailyStudy(state, before, [...words('R', 'review'), ...before]);
  expect([due.state.ids, place(due.state)]).toEqual([['R', 'A', 'B', 'C', 'D', 'E'], 'test review R']);
});

test('the same plan, and any plan during a retry, leaves the run as it is', () => {
  const state = run(start('RX', 'X'), rate('R', 'again'));
  const list = [...words('R', 'review'), ...words('X', 'new')];
  const same = reconcileDailyStudy(state, list, list);
  expect([same.state, same.words]).toEqual([state, list]);
  // The comparison above accepts an equal copy; this one asks for the same object.
  expect(same.state).toBe(state);
  const retrying = run(state, { type: 'RETRY_AGAIN', queue: ['R'] });
  // Even an empty plan does not disturb a retry.
  expect(reconcileDailyStudy(retrying, list, []).state).toBe(retrying);
  expect(removeStudyWords(state, list, ['Q']).state).toBe(state);
});

test('a word that was mastered elsewhere leaves the run', () => {
  // Three steps learn X, Y and Z, and the rating of X leaves Y on screen. Removing Y therefore has
  // to move the run on to Z.
  const testing = run(start('XYZ', 'XYZ'), NEXT, NEXT, NEXT, rate('X', 'good'));
  const left = removeStudyWords(testing, words('XYZ', 'new'), ['Y']);
  expect([place(left.state), left.words.length]).toEqual(['test new Z', 2]);

  const retrying = run(testing, { type: 'RETRY_AGAIN', queue: ['X', 'Y'] });
  // The retry queue was X and Y, so Y is what remains.
  expect(place(removeStudyWords(retrying, words('XYZ', 'new'), ['X']).state)).toBe('test retry Y');

  const nothing = removeStudyWords(testing, words('XYZ', 'new'), ['X', 'Y', 'Z']);
  expect([nothing.state.ids, nothing.words]).toEqual([[], []]);
});
