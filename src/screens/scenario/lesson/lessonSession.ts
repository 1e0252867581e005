import type { PracticalLessonQuestion } from '../../../courses/scenario/records';
import type { PracticalStep } from '../steps';

export type LessonPhase = 'intro' | PracticalStep | 'result';

/** How far a learner is in a lesson. Nothing of it is stored. */
export interface LessonSession {
  phase: LessonPhase;
  heardWords: readonly string[];
  lineIndex: number;
  casual: boolean;
  expressionIndex: number;
  ticked: readonly number[];
  /** The place of the chosen option by question: its text changes with the interface language. */
  answers: Readonly<Record<string, number>>;
  /** Whether the first answer was right; another try changes nothing. */
  firstTries: Readonly<Record<string, boolean>>;
}

export const newSession: LessonSession = {
  phase: 'intro',
  heardWords: [],
  lineIndex: 0,
  casual: false,
  expressionIndex: 0,
  ticked: [],
  answers: {},
  firstTries: {},
};

type Question = Pick<PracticalLessonQuestion, 'id' | 'answer'>;

export function answer(
  session: LessonSession,
  { id, answer: right }: Question,
  option: number,
): LessonSession {
  if (session.answers[id] !== undefined) return session;
  return {
    ...session,
    answers: { ...session.answers, [id]: option },
    firstTries: { [id]: option === right, ...session.firstTries },
  };
}

export function retry(session: LessonSession, questionId: string): LessonSession {
  const { [questionId]: _, ...answers } = session.answers;
  return { ...session, answers };
}

export const toggled = <Item>(items: readonly Item[], item: Item): Item[] =>
  items.includes(item) ? items.filter((other) => other !== item) : [...items, item];

export const rightAtOnce = ({ firstTries }: LessonSession): number =>
  Object.values(firstTries).filter(Boolean).length;
