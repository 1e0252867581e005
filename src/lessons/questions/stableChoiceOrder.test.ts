import { expect, test } from 'vitest';
import { stableChoiceOrder } from './stableChoiceOrder';

test.each([
  ['abc', 'ABCDE', 0, 'DEABC', 2],
  ['abc', 'ABC', 2, 'BCA', 1],
  ['', 'AB', 0, 'BA', 1],
  ['', 'ABC', 0, 'CAB', 1],
  ['abc', 'ABCDE', 5, 'ABCDE', 0],
  ['abc', 'ABCDE', -1, 'ABCDE', 0],
  ['abc', 'A', 3, 'A', 0],
  ['abc', '', 2, '', 0],
])('the seed “%s” shows %s, answer %i, as %s', (seed, options, answer, shown, place) => {
  const order = stableChoiceOrder([...options], answer, seed);
  expect([order.options.join(''), order.answerIndex]).toEqual([shown, place]);
  expect(order.originalIndexes.map((i) => options[i])).toEqual(order.options);
});
