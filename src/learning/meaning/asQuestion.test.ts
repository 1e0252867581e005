import { expect, test } from 'vitest';
import { asQuestion } from './asQuestion';

test.each([
  ['freuen', '（sich freuen）高兴', '（sich …）高兴'],
  ['sentar', 'to sit down (sentarse)', 'to sit down (…se)'],
  ['네', '是；（네？）什么', '是；（…？）什么'],
  ['ti', 'you (after a preposition)', 'you (after a preposition)'],
])('whoever is asked for %s reads “%s” as “%s”', (word, meaning, question) => {
  expect(asQuestion(meaning, word)).toBe(question);
});
