import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type FakeRequest, fakeServer, refusal } from '../endpoints/fakeServer';
import { useLearner } from '../learner';
import { queryClient } from './queryClient';
import { foldReviewSummary } from './useExam';
import { useDailyQuests, useDailyStreakCheckin, useStreak, useWeeklyQuests } from './useProgress';
import { useDictionaryScopePages, useUnifiedSearch } from './useSearch';
import { useSend } from './useSend';

let requests: FakeRequest[];
let answer: (request: FakeRequest) => unknown;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2025, 2, 6, 23, 59, 58) });
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  answer = () => ({ streakDays: 3 });
  requests = fakeServer((request) => answer(request));
});
afterEach(() => void vi.useRealTimers());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const show = <T,>(hook: () => T) => renderHook(hook, { wrapper }).result;
const pass = (ms = 1) => act(() => vi.advanceTimersByTimeAsync(ms));

test('the learner is checked in once a day, also when the day turns on the screen', async () => {
  show(useDailyStreakCheckin);
  show(useDailyStreakCheckin);
  await pass();
  expect(requests).toHaveLength(1);
  await pass(2050);
  expect(requests).toHaveLength(2);
});

test.each([
  ['of a day', useDailyQuests],
  ['of a week', useWeeklyQuests],
])(
  'without a connection, quests %s that were done on Sunday are not those of Monday',
  async (_span, useQuests) => {
    vi.setSystemTime(new Date(2025, 2, 9, 23, 59, 58));
    answer = () => [{ id: 'q1', isCompleted: true }];
    const quests = show(() => useQuests());
    await pass();
    expect(quests.current.data).toHaveLength(1);
    answer = () => {
      throw refusal(498, '网络请求失败');
    };
    await pass(2050);
    expect(quests.current.data).toBeUndefined();
  },
);

test('a server that has nothing to tell has answered: the check-in is not sent again', async () => {
  answer = () => undefined;
  const checkin = show(useDailyStreakCheckin);
  await pass(1500);
  expect(requests).toHaveLength(1);
  expect(checkin.current.isSuccess).toBe(true);
});

test('without a connection a question fails, and is asked again when it is back', async () => {
  answer = () => {
    throw refusal(500, '网络请求失败');
  };
  onlineManager.setOnline(false);
  const streak = show(useStreak);
  await pass(2000);
  expect(streak.current.error?.message).toBe('网络请求失败');
  answer = () => ({ streakDays: 4 });
  onlineManager.setOnline(true);
  await pass();
  expect(streak.current.data).toEqual({ streakDays: 4 });
});

test('a search is one question whatever the order of its types, and a blank one is none', async () => {
  show(() => useUnifiedSearch('  '));
  show(() => useUnifiedSearch(' 사과', ['word', 'grammar']));
  show(() => useUnifiedSearch('사과 ', ['grammar', 'word']));
  await pass();
  expect(requests.map(({ body }) => body)).toEqual([
    { q: '사과', language: 'kr', types: ['word', 'grammar'], limit: 8 },
  ]);
});

test('a list goes on while any type of it fills a page', async () => {
  const hits = (count: number) => Array.from({ length: count }, (_, id) => ({ id: String(id) }));
  answer = ({ body }) => ({ words: hits(body.page === 1 ? 20 : 19), grammar: hits(3), books: hits(20) });
  const pages = show(() => useDictionaryScopePages('사과', ['word', 'grammar'], true));
  await pass();
  expect(pages.current.hasNextPage).toBe(true);
  await act(() => pages.current.fetchNextPage());
  await pass();
  expect(requests.map(({ body }) => body.page)).toEqual([1, 2]);
  expect(pages.current.hasNextPage).toBe(false);
});

test('due reviews are counted by category where the server lists them one by one', () => {
  const item = (category: string) => ({
    knowledgePoint: { id: '', canonicalName: '', category },
    questions: [],
  });
  const items = ['grammar', 'listening', 'grammar', 'grammar'].map(item);
  expect(foldReviewSummary({ dueCount: 9, items })).toEqual({
    dueCount: 9,
    byCategory: { grammar: 3, listening: 1 },
  });
  const summary = { dueCount: 2, byCategory: { reading: 2 } };
  expect(foldReviewSummary(summary)).toBe(summary);
});

test('two presses without a pause send once, and a later one sends again', async () => {
  const mutationFn = vi.fn(async (name: string) => name);
  const button = show(() => useSend({ mutationFn }));
  const press = () => button.current.mutate('旅行');
  press();
  press();
  await pass();
  expect(mutationFn).toHaveBeenCalledTimes(1);
  press();
  await pass();
  expect(mutationFn).toHaveBeenCalledTimes(2);
});
