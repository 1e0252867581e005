import type { ExamDraftTarget } from '../records/exam';
import { createExamDraft } from './examDraft';
import { allKeptRuns } from './keptRun';

/** The learner's exams with answers that only this device has. */
export const unsentExams = (userId: string): Required<ExamDraftTarget>[] =>
  allKeptRuns(userId)
    .filter(({ unsent }) => Object.keys(unsent).length > 0)
    .map(({ target }) => target);

/** Tries once to send them; whatever fails is still among the unsent. */
export async function sendUnsentExams(userId: string): Promise<void> {
  await Promise.all(unsentExams(userId).map((target) => createExamDraft({ target, userId }).sendOnce()));
}
