import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer, refusal } from '../../core/endpoints/fakeServer';
import { useLearner } from '../../core/learner';
import { queryClient } from '../../core/queries/queryClient';
import { qk } from '../../core/queries/queryKeys';
import { useBookOverview } from './bookOverview';
import { useActiveBook, useSetActiveBook } from './useActiveBook';

vi.mock('../../guest/starterBook', () => ({
  isKoreanGuestBook: () => true,
  isKoreanStarterBook: (id: string) => id === 'starter',
  starterCatalogForLanguage: () => ({ bookId: 'starter' }),
  starterGuestBook: () => ({ id: 'starter', name: '入门', totalWords: 500, learnedWords: 3 }),
  starterGuestActiveBook: () => ({ bookId: 'starter', userId: '' }),
}));

beforeEach(() => {
  queryClient.clear();
  queryClient.setQueryDefaults(['me'], { retry: false });
  useLearner.setState({ status: 'guest', user: null });
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const course = (id: string) => ({ id, bookName: `目录 ${id}`, wordCount: 9 });

test.each([
  ['in its place in the catalogue', ['a', 'starter', 'b'], ['目录 a', '入门', '目录 b']],
  ['in front where the catalogue lacks it', ['a', 'b'], ['入门', '目录 a', '目录 b']],
])('a guest finds the built-in book %s', async (_, catalogue, names) => {
  fakeServer(() => catalogue.map(course));
  const { result } = renderHook(() => useBookOverview(), { wrapper });
  expect(result.current.data?.books.map(({ name }) => name)).toEqual(['入门']);
  await waitFor(() => expect(result.current.data?.books.map(({ name }) => name)).toEqual(names));
  expect(result.current.data?.books.find(({ id }) => id === 'starter')).toMatchObject({ learnedWords: 3 });
});

test('a guest studies and chooses the built-in book without a server', async () => {
  const requests = fakeServer(() => {
    throw refusal(500);
  });
  const { result } = renderHook(() => ({ active: useActiveBook(), set: useSetActiveBook() }), { wrapper });
  await waitFor(() => expect(result.current.active.data?.bookId).toBe('starter'));
  await result.current.set.mutateAsync('starter');
  expect(requests).toEqual([]);
  await expect(result.current.set.mutateAsync('other')).rejects.toThrow();
});

test('an outage leaves the book that was known', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  let down = false;
  fakeServer(() => {
    if (down) throw refusal(503);
    return { bookId: 'mine' };
  });
  const { result } = renderHook(useActiveBook, { wrapper });
  await waitFor(() => expect(result.current.data?.bookId).toBe('mine'));
  down = true;
  const { isError, data } = await result.current.refetch();
  expect([isError, data?.bookId]).toEqual([true, 'mine']);
});

test('a start asks for the book again, however new the stored answer is', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  fakeServer(() => ({ bookId: 'other device' }));
  const updatedAt = Date.now() - 60_000;
  queryClient.setQueryData(qk.activeBook('7', 'kr'), { bookId: 'mine' }, { updatedAt });
  const { result } = renderHook(useActiveBook, { wrapper });
  expect(result.current.data?.bookId).toBe('mine');
  await waitFor(() => expect(result.current.data?.bookId).toBe('other device'));
});

test('the library learns that another book is studied', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  fakeServer(() => ({}));
  const former = ['library', 'detail', '7', 'former'];
  queryClient.setQueryData(former, { book: { isActive: true } });
  const { result } = renderHook(useSetActiveBook, { wrapper });
  await result.current.mutateAsync('other');
  expect(queryClient.getQueryState(former)?.isInvalidated).toBe(true);

  // The change may have been kept, and only its answer lost.
  queryClient.setQueryData(former, { book: { isActive: true } });
  fakeServer(() => {
    throw refusal(500);
  });
  await expect(result.current.mutateAsync('third')).rejects.toThrow();
  expect(queryClient.getQueryState(former)?.isInvalidated).toBe(true);
});

test.each([
  ['the books alone', { books: [{ id: 'a', name: 'A' }] }, { books: [{ id: 'a' }], errors: {} }],
  ['why there are none', { errors: { catalog: 'down' } }, { books: [], errors: { catalog: 'down' } }],
  ['no list at all', { books: null }, undefined],
])('a server that sends %s breaks no page', async (_, reply, read) => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  fakeServer(() => reply);
  const { result } = renderHook(() => useBookOverview(), { wrapper });
  const { isError, data } = await result.current.refetch();
  expect(isError).toBe(!read);
  if (read) expect(data).toMatchObject(read);
});
