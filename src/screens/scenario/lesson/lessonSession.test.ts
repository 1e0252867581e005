import { expect, test } from 'vitest';
import { answer, newSession, retry, rightAtOnce } from './lessonSession';

test('a wrong answer can be mended, yet only the first try counts', () => {
  const question = { id: 'q', answer: 0 };
  const wrong = answer(newSession, question, 2);
  expect(answer(wrong, question, 0)).toBe(wrong);
  const mended = answer(retry(wrong, 'q'), question, 0);
  expect(mended.chosenAnswers).toEqual({ q: 0 });
  expect(rightAtOnce(mended)).toBe(0);
  expect(rightAtOnce(answer(newSession, question, 0))).toBe(1);
});
