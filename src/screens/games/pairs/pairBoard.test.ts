import { expect, test } from 'vitest';
import type { PracticeWord } from '../../../core/records/practice';
import { dealBoard, isCleared, type PairBoard, pairAccuracy, pairQueue, pickCard } from './pairBoard';

const words = (...pairs: [string, string][]): PracticeWord[] =>
  pairs.map(([word, translation], i) => ({ id: String(i + 1), word, translation }));
const pick = (board: PairBoard, ...ids: string[]) => ids.reduce(pickCard, board);

test('a second card of the same kind moves the selection; the same card again takes it back', () => {
  const board = dealBoard(words(['물', '水'], ['불', '火']));
  expect(pick(board, 'w-1', 'w-2')).toMatchObject({ selected: 'w-2', mistakes: 0 });
  expect(pick(board, 't-1', 't-1')).toMatchObject({ selected: null, mistakes: 0 });
});

test('right pairs leave the game, wrong ones count and end the row', () => {
  const list = words(['물', '水'], ['불', '火'], ['산', '山'], ['강', '江']);
  const two = pick(dealBoard(list), 'w-1', 't-1', 't-2', 'w-2');
  expect(two).toMatchObject({ cleared: 2, combo: 2, mistakes: 0 });
  expect(pairQueue(list, two).map(({ status }) => status)).toEqual(['done', 'done', 'current', 'pending']);
  const missed = pick(two, 'w-3', 't-4');
  expect(missed).toMatchObject({ selected: null, wrong: ['w-3', 't-4'], combo: 0, mistakes: 1 });
  expect(pick(missed, 'w-1')).toBe(missed);
  const done = pick(missed, 'w-3', 't-3', 'w-4', 't-4');
  expect([isCleared(done), done.combo]).toEqual([true, 2]);
});

test.each<[string, [string, string][], string[]]>([
  [
    'a meaning',
    [
      ['집', '家'],
      ['가정', '家'],
    ],
    ['w-1', 't-2', 'w-2', 't-1'],
  ],
  [
    'a spelling',
    [
      ['배', '船'],
      ['배', '梨'],
    ],
    ['t-1', 'w-2', 't-2', 'w-1'],
  ],
  [
    'both, with two other words',
    [
      ['배', '船'],
      ['나시', '梨'],
      ['배', '梨'],
    ],
    ['w-1', 't-2', 'w-3', 't-1', 'w-2', 't-3'],
  ],
])('words that share %s can be told apart by nobody, and the board can be cleared', (_, pairs, taps) => {
  const board = pick(dealBoard(words(...pairs)), ...taps);
  expect([isCleared(board), board.mistakes]).toEqual([true, 0]);
});

test.each([
  [10, 2, 83],
  [10, 5, 67],
  [3, 0, 100],
  [0, 0, 0],
])('%d pairs with %d mistakes give %d percent', (pairs, mistakes, percent) => {
  expect(pairAccuracy(pairs, mistakes)).toBe(percent);
});
