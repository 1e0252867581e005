import type { PracticalLessonQuestion } from '../../../courses/scenario/records';
import type { PracticalStep } from '../steps';

export type LessonPhase = 'intro' | PracticalStep | 'result';

/** The learner's progress within a lesson. It is not stored. */
export interface LessonSession {
  phase: LessonPhase;
  heardWordIds: readonly string[];
  lineIndex: number;
  casualSpeech: boolean;
  expressionIndex: number;
  checkedItems: readonly number[];
  /** The index of the chosen option by question. Its text would change with the interface language. */
  chosenAnswers: Readonly<Record<string, number>>;
  /** Whether the first answer was right. Later tries do not change this. */
  firstTryCorrect: Readonly<Record<string, boolean>>;
}

export const newSession: LessonSession = {
  phase: 'intro',
  heardWordIds: [],
  lineIndex: 0,
  casualSpeech: false,
  expressionIndex: 0,
  checkedItems: [],
  chosenAnswers: {},
  firstTryCorrect: {},
};

/** The page of a lesson begins anew under another key. */
export const practicalLessonRemountKey = (themeId: string, lessonId: string): string =>
  `${themeId}::${lessonId}`;

/** @public */
export const shouldResetPracticalLessonSession = (previousKey: string, nextKey: string): boolean =>
  previousKey !== nextKey;

type Question = Pick<PracticalLessonQuestion, 'id' | 'answer'>;

export function answer(
  session: LessonSession,
  { id, answer: right }: Question,
  option: number,
): LessonSession {
  if (session.chosenAnswers[id] !== undefined) return session;
  return {
    ...session,
    chosenAnswers: { ...session.chosenAnswers, [id]: option },
    firstTryCorrect: { [id]: option === right, ...session.firstTryCorrect },
  };
}

export function retry(session: LessonSession, questionId: string): LessonSession {
  const { [questionId]: _, ...chosenAnswers } = session.chosenAnswers;
  return { ...session, chosenAnswers };
}

export const toggled = <Item>(items: readonly Item[], item: Item): Item[] =>
  items.includes(item) ? items.filter((other) => other !== item) : [...items, item];

export const rightAtOnce = ({ firstTryCorrect }: LessonSession): number =>
  Object.values(firstTryCorrect).filter(Boolean).length;
