import { expect, test } from 'vitest';
import { cutNote, shownPages } from './noteRules';

const letters = 'a'.repeat(499);

test.each([
  ['a character that would be halved goes', `${letters}🍚`, 499],
  ['one that fits stays', `${letters.slice(1)}🍚`, 500],
  ['the rest of a long text goes', `${letters}bcd`, 500],
])('%s', (_case, text, length) => {
  expect(cutNote(text)).toHaveLength(length);
  expect(() => encodeURIComponent(cutNote(text))).not.toThrow();
});

test.each([
  [1, 3, [1, 2, 3]],
  [3, 9, [1, 2, 3, 4, 5]],
  [4, 9, [2, 3, 4, 5, 6]],
  [9, 12, [7, 8, 9, 10, 11]],
  [8, 9, [5, 6, 7, 8, 9]],
])('page %i of %i', (page, total, pages) => {
  expect(shownPages(page, total)).toEqual(pages);
});
