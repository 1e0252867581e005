import { readJson, writeJson } from '../../../core/storage/storedJson';
import { normalizedDrillSkill } from '../../../courses/examQuestions';

/** Ids of questions, in the order in which they came. */
export interface TopikDrillProgress {
  seenQuestionIDs: string[];
  incorrectQuestionIDs: string[];
}

/** The learner and the exam that the drills belong to. */
export interface DrillScope {
  /** Empty for a guest. */
  userId: string;
  examLevel: string;
  skill: string;
}

const storageKey = ({ userId, examLevel, skill }: DrillScope): string =>
  ['norvaword.exam.topik-drill.v2', userId.trim() || 'guest', examLevel, normalizedDrillSkill(skill)]
    .join('.')
    .replaceAll('/', '_');

const ids = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((id): id is string => typeof id === 'string') : [];

export function readTopikExamDrillProgress(scope: DrillScope): TopikDrillProgress {
  const stored = readJson(storageKey(scope)) as Partial<TopikDrillProgress> | null;
  return {
    seenQuestionIDs: ids(stored?.seenQuestionIDs),
    incorrectQuestionIDs: ids(stored?.incorrectQuestionIDs),
  };
}

/** Counts all questions as new again, but remembers the missed ones. */
export function beginTopikExamDrillCycle(scope: DrillScope): TopikDrillProgress {
  const next = { ...readTopikExamDrillProgress(scope), seenQuestionIDs: [] };
  writeJson(storageKey(scope), next);
  return next;
}

export function recordTopikExamDrillProgress(
  scope: DrillScope,
  completed: string[],
  incorrect: string[],
): void {
  const { seenQuestionIDs, incorrectQuestionIDs } = readTopikExamDrillProgress(scope);
  const stillMissed = incorrectQuestionIDs.filter((id) => !completed.includes(id));
  writeJson(storageKey(scope), {
    seenQuestionIDs: [...new Set([...seenQuestionIDs, ...completed])],
    incorrectQuestionIDs: [...new Set([...stillMissed, ...incorrect])],
  });
}
