import { expect, test } from 'vitest';
import { practiceState, shownQuizzes } from './chapterPractice';

const quiz = (id: string) => ({
  id,
  type: 'choice',
  prompt: id,
  options: ['right', 'wrong', 'other'],
  answerIndex: 0,
  hint: '',
  explain: '',
});
const lesson = {
  version: 2,
  title: 't',
  pattern: 'p',
  oneLiner: '',
  howToUse: '',
  formRule: '',
  remember: '',
};
const quizzes = shownQuizzes({ ...lesson, examples: [], quizzes: [quiz('q1'), quiz('q2')] });
const right = Object.fromEntries(quizzes.map(({ id, answerIndex }) => [id, answerIndex]));
const oneWrong = { ...right, q2: (Number(right.q2) + 1) % 3 };

test('the right option stays right, wherever it is shown', () => {
  for (const { options, answerIndex } of quizzes) expect(options[answerIndex]).toBe('right');
});

test.each([
  ['nothing to answer', [], {}, false, false, 'grammar.completeTwoThen'],
  ['one of two answers', quizzes, { q1: 0 }, false, false, 'grammar.completeTwoThen'],
  ['both right', quizzes, right, true, true, 'grammar.bothCorrect'],
  ['one wrong', quizzes, oneWrong, false, true, 'grammar.reviewThenMark'],
  ['one wrong beside a personal task', quizzes, oneWrong, true, false, 'grammar.guide.chooseAgain'],
])('with %s', (_what, asked, picks, isGuided, canComplete, status) => {
  expect(practiceState(asked, picks, isGuided)).toMatchObject({ canComplete, status });
});
