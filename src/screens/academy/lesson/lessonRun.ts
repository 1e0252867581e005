/** One visit to a lesson of three steps: reading, examples, questions. */
export interface LessonRun {
  step: number;
  /** The option chosen last for each question, by its place. */
  answers: Readonly<Record<number, number>>;
  /** What the learner has checked of the task, by its place in the checklist. */
  ticked: readonly number[];
  /** Whether the model answer of the task is open. */
  showsModel: boolean;
  completed: boolean;
}

export const LAST_STEP = 2;

export const startAt = (step = 0): LessonRun => ({
  step: Math.min(LAST_STEP, Math.max(0, Math.trunc(step) || 0)),
  answers: {},
  ticked: [],
  showsModel: false,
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

export const tick = (run: LessonRun, item: number): LessonRun => ({
  ...run,
  ticked: run.ticked.includes(item) ? run.ticked.filter((other) => other !== item) : [...run.ticked, item],
});

interface Asked {
  quiz: readonly { answer: number }[];
  practice?: { checklist: readonly unknown[] };
}

/** Unanswered questions count as wrong, and a task is done when its whole checklist is. */
export const isPassed = ({ answers, ticked }: LessonRun, { quiz, practice }: Asked): boolean =>
  quiz.every((question, i) => answers[i] === question.answer) &&
  ticked.length === (practice?.checklist.length ?? 0);
