import * as v from 'valibot';
import type { KoreanGrammarLesson, KoreanGrammarPractice } from '../../../courses/grammar/koreanLesson';

// One visit to a Korean grammar lesson, and what the device keeps of it.

export const STEPS = ['scene', 'rule', 'practice', 'listening', 'shadowing', 'quiz'] as const;
export type KoreanGrammarStep = (typeof STEPS)[number];

/** The option chosen for each question, by its place as authored. */
export type Choices = Readonly<Record<string, number>>;

export interface GrammarRun {
  step: KoreanGrammarStep;
  practice: Choices;
  /** The words placed so far, by exercise. */
  placed: Readonly<Record<string, readonly string[]>>;
  listening: Choices;
  /** The lines that the learner has said aloud. */
  followed: readonly string[];
  quiz: Choices;
  completed: boolean;
}

/** Older snapshots know a step 1, which has become part of the rule. */
const NUMBERS: Record<KoreanGrammarStep, number> = {
  scene: 0,
  rule: 2,
  practice: 3,
  listening: 4,
  shadowing: 5,
  quiz: 6,
};
const stepOf = (number: number): KoreanGrammarStep =>
  number === 1 ? 'rule' : (STEPS.find((step) => NUMBERS[step] === number) ?? 'scene');

const selections = v.fallback(v.record(v.string(), v.number()), {});

export const snapshotSchema = v.object({
  stepRawValue: v.fallback(v.number(), 0),
  practiceSelections: selections,
  orderingSelections: v.fallback(v.record(v.string(), v.array(v.string())), {}),
  listeningSelections: selections,
  followedTargets: v.fallback(v.array(v.string()), []),
  quizSelections: selections,
});
type KoreanGrammarLessonSnapshot = v.InferOutput<typeof snapshotSchema>;

export const snapshotKey = (lessonId: string): string =>
  `native-starter-grammar-kr-${lessonId}-v2-editorial-20260922`;

export const snapshotOf = (run: GrammarRun): KoreanGrammarLessonSnapshot => ({
  stepRawValue: NUMBERS[run.step],
  practiceSelections: { ...run.practice },
  orderingSelections: Object.fromEntries(Object.entries(run.placed).map(([id, words]) => [id, [...words]])),
  listeningSelections: { ...run.listening },
  followedTargets: [...run.followed],
  quizSelections: { ...run.quiz },
});

type Asked = { id: string; options?: readonly string[] };

/** Leaves out stored choices of options that no longer exist. */
const known = (choices: Choices, questions: readonly Asked[]): Choices =>
  Object.fromEntries(
    questions.flatMap(({ id, options = [] }) => {
      const chosen = Object.hasOwn(choices, id) ? choices[id] : undefined;
      return chosen !== undefined && options[chosen] !== undefined ? [[id, chosen]] : [];
    }),
  );

const isOrdering = (practice: KoreanGrammarPractice) => practice.type === 'ordering';

/** Continues a lesson where it was left, as far as its content is still the same. */
export function startRun(
  lesson: KoreanGrammarLesson,
  stored: KoreanGrammarLessonSnapshot | null,
): GrammarRun {
  const orderings = lesson.practices.filter(isOrdering);
  return {
    step: stepOf(stored?.stepRawValue ?? 0),
    practice: known(stored?.practiceSelections ?? {}, lesson.practices as Asked[]),
    placed: Object.fromEntries(
      orderings.map(({ id, tokens }) => {
        const words = new Set(stored?.orderingSelections[id] ?? []);
        return [id, [...words].filter((word) => tokens.includes(word))];
      }),
    ),
    listening: known(stored?.listeningSelections ?? {}, lesson.listening),
    followed: lesson.shadowing
      .map(({ target }) => target)
      .filter((target) => stored?.followedTargets.includes(target)),
    quiz: known(stored?.quizSelections ?? {}, lesson.quiz),
    completed: false,
  };
}

/** Only the first answer counts. */
export const choose = (choices: Choices, id: string, option: number): Choices =>
  Object.hasOwn(choices, id) ? choices : { ...choices, [id]: option };

export const place = ({ placed, ...run }: GrammarRun, id: string, word: string): GrammarRun => ({
  ...run,
  placed: { ...placed, [id]: [...(placed[id] ?? []), word] },
});

export const move = (run: GrammarRun, by: 1 | -1): GrammarRun => ({
  ...run,
  step: STEPS[STEPS.indexOf(run.step) + by] ?? run.step,
});

const QUESTIONS = 3;
const ENOUGH = 2;

export function quizResult({ quiz }: GrammarRun, lesson: KoreanGrammarLesson) {
  const right = lesson.quiz.filter(({ id, answerIndex }) => quiz[id] === answerIndex).length;
  return {
    right,
    passed: lesson.quiz.length === QUESTIONS && right >= ENOUGH,
    allAnswered: Object.keys(quiz).length === lesson.quiz.length,
  };
}

const isAnswered = (run: GrammarRun) => (practice: KoreanGrammarPractice) =>
  practice.type === 'ordering'
    ? run.placed[practice.id]?.length === practice.answer.length
    : practice.id in run.practice;

/**
 * Whether the learner has done what the step asks for. Before the quiz, wrong answers do not hold anybody up, nor do
 * lines that the device cannot play.
 */
export function canGoOn(
  run: GrammarRun,
  lesson: KoreanGrammarLesson,
  unheard: ReadonlySet<string> = new Set(),
): boolean {
  switch (run.step) {
    case 'practice':
      return lesson.practices.every(isAnswered(run));
    case 'listening':
      return lesson.listening.every(({ id }) => id in run.listening || unheard.has(id));
    case 'shadowing':
      return lesson.shadowing.every(({ target }) => run.followed.includes(target));
    case 'quiz': {
      const { passed, allAnswered } = quizResult(run, lesson);
      return passed && allAnswered;
    }
    default:
      return true;
  }
}
