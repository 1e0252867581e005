import { pointsToPass, type ScenarioGate, scenarioGatePassed } from '../../../courses/scenario/gates';

export type GatePhase = 'intro' | 'questions' | 'production' | 'result';

/** One attempt at a gate. Only a pass is stored. */
export interface GateRun {
  phase: GatePhase;
  index: number;
  /** The place of the chosen option. */
  selected: number | null;
  /** Whether each confirmed question was right. */
  answers: readonly boolean[];
  referenceShown: boolean;
  ticked: readonly number[];
  /** Whether the learner's own sentence has earned its point. */
  produced: boolean;
}

export const newRun: GateRun = {
  phase: 'intro',
  index: 0,
  selected: null,
  answers: [],
  referenceShown: false,
  ticked: [],
  produced: false,
};

/** Every question once, scene by scene. */
export const questionsOf = ({ variants }: ScenarioGate) =>
  variants.flatMap((variant, scene) => variant.questions.map((question) => ({ variant, scene, question })));

export type GateEntry = ReturnType<typeof questionsOf>[number];

export const isConfirmed = ({ answers, index }: GateRun): boolean => answers.length > index;

/** Ignores a second tap. */
export function confirm(run: GateRun, { question }: GateEntry): GateRun {
  if (run.selected === null || isConfirmed(run)) return run;
  return { ...run, answers: [...run.answers, run.selected === question.answer] };
}

export function goOn(run: GateRun, count: number): GateRun {
  if (!isConfirmed(run)) return run;
  const isLast = run.index + 1 >= count;
  return { ...run, selected: null, ...(isLast ? { phase: 'production' } : { index: run.index + 1 }) };
}

/** Two thirds of the points are enough, but at least one. */
const isMet = (ticked: number, of: number): boolean => ticked >= Math.max(1, Math.ceil((of * 2) / 3));

export const finish = (run: GateRun, checklist: readonly string[]): GateRun => ({
  ...run,
  phase: 'result',
  produced: isMet(run.ticked.length, checklist.length),
});

export function resultOf({ answers, produced }: GateRun, gate: ScenarioGate, ratio: number) {
  const total = questionsOf(gate).length + 1;
  const right = answers.filter(Boolean).length;
  const score = right + (produced ? 1 : 0);
  return {
    total,
    right,
    score,
    need: pointsToPass(total, ratio),
    isPassed: scenarioGatePassed(score, total, ratio),
  };
}
