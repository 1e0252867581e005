/*
 * Checks when a lesson counts as passed, using the run helpers alone and drawing nothing.
 */
import { expect, test } from 'vitest';
import { answer, isPassed, startAt, tick } from './lessonRun';

test('a lesson is passed when every answer is right and the whole checklist is ticked', () => {
  const quiz = [{ answer: 1 }, { answer: 0 }];
  const lesson = { quiz, practice: { checklist: ['verb', 'place'] } };
  // The question at place 1 gets option 2, though 0 is right; choosing again below replaces it.
  const wrong = answer(answer(startAt(2), 0, 1), 1, 2);
  const right = answer(wrong, 1, 0);
  expect([isPassed(wrong, { quiz }), isPassed(right, { quiz }), isPassed(right, lesson)]).toEqual([
    false,
    true,
    false,
  ]);
  const checked = tick(tick(right, 1), 0);
  expect([isPassed(checked, lesson), isPassed(tick(checked, 1), lesson)]).toEqual([true, false]);
});
