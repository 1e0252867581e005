import { expect, test } from 'vitest';
import { fakeServer } from '../../core/endpoints/fakeServer';
import type { CustomBookWord } from '../../core/records/customBook';
import {
  buildCustomBookReviewQueue,
  loadAllCustomBookWords,
  prepareCustomBookReview,
  takeCustomBookReview,
} from './customBookReview';

const now = new Date('2025-03-06T08:00:00Z');
const word = (id: string, status: CustomBookWord['status'], nextReviewAt?: string): CustomBookWord => ({
  id,
  word: id,
  status,
  nextReviewAt,
});
const many = (count: number, status: CustomBookWord['status'], name: string) =>
  Array.from({ length: count }, (_, i) => word(`${name}${i}`, status));

test('due words come before new ones, the longest overdue first', () => {
  const words = [
    word('new', 'new'),
    word('later', 'learning', '2025-03-07T00:00:00Z'),
    word('yesterday', 'mastered', '2025-03-05T00:00:00Z'),
    word('mastered for good', 'mastered'),
    word('long ago', 'learning', '2025-01-01T00:00:00Z'),
    word('never planned', 'learning'),
    word('unreadable date', 'learning', 'soon'),
  ];
  expect(buildCustomBookReviewQueue(words, now).map(({ id }) => id)).toEqual([
    'never planned',
    'long ago',
    'yesterday',
    'unreadable date',
    'new',
  ]);
  const queue = buildCustomBookReviewQueue([...many(40, 'new', 'n'), ...many(30, 'learning', 'd')], now);
  expect([queue.length, queue[29]?.id, queue[30]?.id]).toEqual([50, 'd29', 'n0']);
});

test('a book is read page by page', async () => {
  const requests = fakeServer(({ body }) => ({
    items: many(body.page === 3 ? 30 : 100, 'new', `p${body.page}-`),
    pagination: { total: 230, totalPages: 3 },
  }));
  expect(await loadAllCustomBookWords('b')).toHaveLength(230);
  expect(requests.map(({ body }) => body.page)).toEqual([1, 2, 3]);
});

test('a prepared review is taken once; a book without work says why', async () => {
  let items = many(2, 'new', 'w');
  fakeServer(() => ({ items }));
  const book = { id: 'b', name: '我的', bookType: 'custom' as const };
  await prepareCustomBookReview(book);
  items = [];
  await expect(prepareCustomBookReview(book)).rejects.toThrow('这本词书还没有单词');
  await expect(prepareCustomBookReview({ ...book, bookType: 'review' })).rejects.toThrow('今天没有到期');
  items = [word('later', 'learning', '2999-01-01T00:00:00Z')];
  await expect(prepareCustomBookReview(book)).rejects.toThrow('今天没有到期');
  expect(takeCustomBookReview()?.words).toHaveLength(2);
  expect(takeCustomBookReview()).toBeNull();
});
