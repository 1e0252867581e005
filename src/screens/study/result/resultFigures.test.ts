import { expect, test } from 'vitest';
import type { ClassroomWord } from '../../../core/records/word';
import { planFigures, resultFigures } from './resultFigures';

test('words without a rating or a record still count', () => {
  const word = { id: 'a', word: '가', translation: '', classes: [], learningType: 'new' } as ClassroomWord;
  const figures = resultFigures(['a', 'b', 'c'], { a: 'good', c: 'hard' }, new Map([['a', word]]));
  expect(figures).toEqual({
    groups: { good: ['a'], hard: ['c'], again: ['b'] },
    weak: ['c', 'b'],
    count: 3,
    newCount: 1,
    rate: 33,
  });
});

test.each([
  [
    'half way',
    { dailyNewWords: 20, todayNewRemaining: 10 },
    10,
    { done: 10, goal: 20, segments: 2, filled: 1 },
  ],
  [
    'a long way',
    { dailyNewWords: 50, todayNewRemaining: 48 },
    2,
    { done: 2, goal: 50, segments: 12, filled: 1 },
  ],
  [
    'reached',
    { dailyNewWords: 10, todayNewRemaining: 0 },
    10,
    { done: 10, goal: 10, segments: 1, filled: 1 },
  ],
  [
    'most of it on another device',
    { dailyNewWords: 10, todayNewRemaining: 0 },
    2,
    { done: 10, goal: 10, segments: 2, filled: 2 },
  ],
  [
    'more left than planned',
    { dailyNewWords: 10, todayNewRemaining: 15 },
    5,
    { done: 0, goal: 10, segments: 2, filled: 0 },
  ],
  [
    'a run of reviews',
    { dailyNewWords: 10, todayNewRemaining: 4 },
    0,
    { done: 6, goal: 10, segments: 1, filled: 0 },
  ],
  [
    'the last words of a book',
    { dailyNewWords: 10, todayNew: 4, todayNewRemaining: 0 },
    4,
    { done: 4, goal: 4, segments: 1, filled: 1 },
  ],
  ['no new words left', { dailyNewWords: 10, todayNew: 0, todayNewRemaining: 0 }, 0, undefined],
  ['no goal', { dailyNewWords: 0 }, 5, undefined],
  ['no plan', undefined, 5, undefined],
])('the goal of the day: %s', (_, summary, newCount, figures) => {
  expect(planFigures(summary, newCount)).toEqual(figures);
});
