import { expect, test } from 'vitest';
import type { StudyTier } from '../../core/records/study';
import {
  initialStudyFlowState,
  type StudyFlowAction,
  type StudyFlowState,
  studyFlowReducer,
} from './studyFlow';
import { todayStudyItems } from './todayItems';

const rate = (id: string, tier: StudyTier): StudyFlowAction => ({ type: 'TEST_NEXT', id, tier });
const run = (...actions: StudyFlowAction[]): StudyFlowState =>
  actions.reduce(studyFlowReducer, initialStudyFlowState);
const START: StudyFlowAction = { type: 'INIT', ids: ['X', 'R', 'S', 'Y'], learnIds: ['X', 'Y'] };
const REVIEWED = [START, rate('R', 'again'), rate('S', 'good')];
const LEARNED: StudyFlowAction = { type: 'NEXT_LEARN' };

test.each([
  [
    'the review test',
    [START],
    ['R currentTest test', 'S pendingReview test', 'X pendingNew null', 'Y pendingNew null'],
  ],
  [
    'learning',
    [...REVIEWED, LEARNED],
    ['R done test', 'S done test', 'X learned learn', 'Y currentLearn learn'],
  ],
  [
    'the test of new words',
    [...REVIEWED, LEARNED, LEARNED],
    ['R done test', 'S done test', 'X currentTest test', 'Y learned test'],
  ],
  [
    'a retry',
    [...REVIEWED, LEARNED, LEARNED, { type: 'RETRY_AGAIN', queue: ['R', 'S'] } satisfies StudyFlowAction],
    ['R currentRetry test', 'S retry test', 'X learned null', 'Y learned null'],
  ],
])('during %s', (_, actions, items) => {
  const shown = todayStudyItems(run(...actions)).map(
    ({ id, statusKey, target }) => `${id} ${statusKey.replace('study.wordList.', '')} ${target}`,
  );
  expect(shown).toEqual(items);
});
