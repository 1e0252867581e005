import { specialtyLanguage } from '../../../courses/specialty/kinds';
import type { SpecialtyLesson } from '../../../courses/specialty/lesson';

export const STEPS = ['understand', 'practice', 'speak'] as const;
export type SpecialtyStep = (typeof STEPS)[number];

/** Where a learner stands in a lesson. It lasts as long as the page. */
export interface SpecialtyRun {
  step: SpecialtyStep;
  /** The chosen options as authored, by `questionKey`. */
  answers: Readonly<Record<string, number>>;
  /** Examples that were said aloud. */
  shadowed: readonly string[];
  completed: boolean;
}

export const startRun: SpecialtyRun = { step: 'understand', answers: {}, shadowed: [], completed: false };

/** The key of the lesson's own question, or of one of its drills. */
export const questionKey = (lessonId: string, drill?: number): string =>
  drill === undefined ? lessonId : `${lessonId}#${drill}`;

/** Whether the lesson's own question has to be answered right before the lesson goes on. Drills accept any answer. */
export const mustBeRight = (kind: string): boolean =>
  ['kr', 'en', 'th'].includes(specialtyLanguage(kind) ?? '');

function isPractised({ id, quiz, drills }: SpecialtyLesson, { answers }: SpecialtyRun, kind: string) {
  const chosen = answers[questionKey(id)];
  const isPassed = mustBeRight(kind) ? chosen === quiz.answerIndex : chosen !== undefined;
  return isPassed && drills.every((_, i) => answers[questionKey(id, i)] !== undefined);
}

export const isSpoken = ({ examples }: SpecialtyLesson, { shadowed }: SpecialtyRun): boolean =>
  examples.every(({ id }) => shadowed.includes(id));

export function canGoOn(lesson: SpecialtyLesson, run: SpecialtyRun, kind: string): boolean {
  if (run.step === 'practice') return isPractised(lesson, run, kind);
  return run.step === 'understand' || isSpoken(lesson, run);
}

export const move = (run: SpecialtyRun, by: 1 | -1): SpecialtyRun => ({
  ...run,
  step: STEPS[STEPS.indexOf(run.step) + by] ?? run.step,
});
