import type { GrammarLessonQuiz, GrammarLessonV2 } from '../../../courses/grammar/lessonV2';
import type { MessageKey } from '../../../i18n/messages';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';

export interface ShownQuiz extends GrammarLessonQuiz {
  /** In the order in which they are shown. */
  options: string[];
  answerIndex: number;
}

/** The questions with their options in an order of their own, the same on every visit. */
export const shownQuizzes = ({ chapterId, title, quizzes }: GrammarLessonV2): ShownQuiz[] =>
  quizzes.map((quiz) => {
    const seed = `grammar-v2|${chapterId || title}|${quiz.id}|${quiz.prompt}`;
    const { options, answerIndex } = stableChoiceOrder(quiz.options, quiz.answerIndex, seed);
    return { ...quiz, options, answerIndex };
  });

/** The option chosen last, by question. */
export type Picks = Readonly<Record<string, number>>;

export interface PracticeState {
  answered: number;
  canComplete: boolean;
  status: MessageKey;
}

/** A chapter with a personal task needs every answer to be right; others only need them all to be given. */
export function practiceState(quizzes: readonly ShownQuiz[], picks: Picks, isGuided: boolean): PracticeState {
  const answered = quizzes.filter(({ id }) => id in picks).length;
  if (quizzes.length === 0 || answered < quizzes.length)
    return { answered, canComplete: false, status: 'grammar.completeTwoThen' };
  if (quizzes.every(({ id, answerIndex }) => picks[id] === answerIndex))
    return {
      answered,
      canComplete: true,
      status: quizzes.length === 2 ? 'grammar.bothCorrect' : 'grammar.allCorrect',
    };
  return {
    answered,
    canComplete: !isGuided,
    status: isGuided ? 'grammar.guide.chooseAgain' : 'grammar.reviewThenMark',
  };
}
