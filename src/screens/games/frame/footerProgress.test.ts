import { expect, test } from 'vitest';
import { footerProgress } from './footerProgress';

test.each([
  ['the third of ten', { current: 3, total: 10 }, { done: 2, segments: 10, position: '03', all: '10' }],
  ['many words are one line', { current: 5, total: 17 }, { segments: 0, percent: (100 * 4) / 17 }],
  [
    'nothing to do',
    { current: 1, total: 0 },
    { done: 0, segments: 0, percent: 6, position: '01', all: '00' },
  ],
  ['nothing done', { current: 0, total: 10 }, { done: 0, position: '01' }],
  ['all done', { current: 11, total: 10, completed: 10 }, { done: 10, position: '10' }],
])('%s', (_, place, expected) => {
  expect(footerProgress(place)).toMatchObject(expected);
});
