import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { fakeServer } from '../../../core/endpoints/fakeServer';
import { queryClient } from '../../../core/queries/queryClient';
import { UiLocaleProvider } from '../../../i18n/uiLocale';
import { defaultFlipPreferences } from './flipPreferences';
import { useFlipPages } from './useFlipPages';

const wrapper = ({ children }: { children: ReactNode }) => (
  <UiLocaleProvider>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </UiLocaleProvider>
);

test('a short page of an own book leaves nothing out, and a word that has moved stands there once', async () => {
  const pages = [['a', 'b'], ['b', 'c'], []];
  const requests = fakeServer(({ body }) => ({
    items: pages[body.page - 1]?.map((id) => ({ id, word: id, status: 'new' })),
    pagination: { total: 5, totalPages: 2 },
  }));
  const book = { userId: '7', bookId: 'own', bookType: 'custom' };
  const choice = { ...defaultFlipPreferences(), filter: 'fuzzy', order: 'reverse' } as const;
  queryClient.clear();
  const { result } = renderHook(() => useFlipPages(book, choice), { wrapper });
  const ids = () => result.current.words.map(({ wordId }) => wordId).join('');
  await waitFor(() => expect(ids()).toBe('ab'));
  expect(result.current.total).toBe(5);
  await result.current.loadMore?.();
  await result.current.loadMore?.();
  await waitFor(() => expect(result.current.total).toBe(3));
  expect(ids()).toBe('abc');
  expect(requests.map(({ body }) => body.page)).toEqual([1, 2, 3]);
  expect(requests[0]?.body).toMatchObject({ status: 'learning', order: 'reverse' });
});
