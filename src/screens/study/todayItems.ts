import type { MessageKey } from '../../i18n/messages';
import { currentStudyWordId, isRated, type StudyFlowState, unique } from './studyFlow';

export type StudyWordKind = 'new' | 'review';

/** An entry of today's word list. */
export interface TodayStudyItem {
  id: string;
  kind: StudyWordKind;
  current: boolean;
  completed: boolean;
  statusKey: MessageKey;
  /** Where a tap leads, if anywhere. */
  target: 'learn' | 'test' | null;
}

export const studyWordKind = ({ learnIds }: StudyFlowState, id: string): StudyWordKind =>
  learnIds.includes(id) ? 'new' : 'review';

/** The stage that a jump to the word would open. New words wait for the review test. */
export function todayWordTarget(state: StudyFlowState, id: string): TodayStudyItem['target'] {
  if (!state.ids.includes(id)) return null;
  if (state.stage === 'retry') return state.testQueue.includes(id) ? 'test' : null;
  if (state.reviewIds.includes(id)) return 'test';
  if (state.reviewIds.some((reviewId) => !isRated(state, reviewId))) return null;
  return state.learnIds.every((learnId) => state.learnedIds.includes(learnId)) ? 'test' : 'learn';
}

function statusKeyOf(state: StudyFlowState, id: string, current: boolean): MessageKey {
  const { stage, phase, testQueue, testedIds, learnedIds } = state;
  if (current && stage === 'retry') return 'study.wordList.currentRetry';
  if (current) return phase === 'test' ? 'study.wordList.currentTest' : 'study.wordList.currentLearn';
  if (stage === 'retry' && testQueue.includes(id) && !testedIds.includes(id)) return 'study.wordList.retry';
  if (isRated(state, id)) return 'study.wordList.done';
  if (studyWordKind(state, id) === 'review') return 'study.wordList.pendingReview';
  return learnedIds.includes(id) ? 'study.wordList.learned' : 'study.wordList.pendingNew';
}

/** The words of the run, review words first. */
export function todayStudyItems(state: StudyFlowState): TodayStudyItem[] {
  const ids = unique(state.ids);
  const currentId = currentStudyWordId(state);
  const ofKind = (kind: StudyWordKind) => ids.filter((id) => studyWordKind(state, id) === kind);
  return [...ofKind('review'), ...ofKind('new')].map((id) => ({
    id,
    kind: studyWordKind(state, id),
    current: id === currentId,
    completed: isRated(state, id),
    statusKey: statusKeyOf(state, id, id === currentId),
    target: todayWordTarget(state, id),
  }));
}
