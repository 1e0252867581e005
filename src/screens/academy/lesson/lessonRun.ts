/** One visit to a lesson of three steps: reading, examples, questions. */
export interface LessonRun {
  step: number;
  /** The option chosen last for each question, by its place. */
  answers: Readonly<Record<number, number>>;
  completed: boolean;
}

export const LAST_STEP = 2;

export const startAt = (step = 0): LessonRun => ({
  step: Math.min(LAST_STEP, Math.max(0, Math.trunc(step) || 0)),
  answers: {},
  completed: false,
});

export const move = (run: LessonRun, by: 1 | -1): LessonRun => ({
  ...run,
  step: startAt(run.step + by).step,
});

export const answer = (run: LessonRun, question: number, option: number): LessonRun => ({
  ...run,
  answers: { ...run.answers, [question]: option },
});

/** A question that nobody has answered is not right. */
export const isAllRight = ({ answers }: LessonRun, quiz: readonly { answer: number }[]): boolean =>
  quiz.every((question, i) => answers[i] === question.answer);
