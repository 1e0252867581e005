import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { fakeServer } from '../../core/endpoints/fakeServer';
import { useLearner } from '../../core/learner';
import { queryClient } from '../../core/queries/queryClient';
import { useSetActiveBook } from '../books/useActiveBook';
import { useEliminateWords, useOrigamiWords, useWriteWords } from './useGameWords';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test.each([useEliminateWords, useOrigamiWords])(
  '%o gives words of the book that is studied now',
  async (useWords) => {
    let book = 'a';
    fakeServer(({ path, body }) => {
      if (path === '/api/user/active-book') book = body.bookId;
      return { words: [], courseInfo: { id: book } };
    });
    useLearner.setState({ status: 'authenticated', user: { id: '7' } });
    const played = async () => {
      const { result, unmount } = renderHook(() => useWords(), { wrapper });
      await waitFor(() => expect(result.current.isFetching).toBe(false));
      unmount();
      return result.current.data?.courseInfo?.id;
    };
    expect(await played()).toBe('a');
    const { result } = renderHook(useSetActiveBook, { wrapper });
    await act(() => result.current.mutateAsync('b'));
    expect(await played()).toBe('b');
  },
);

test('words to write are known by the id and the meaning that the plan gives them', async () => {
  const classes = [{ translation: '学校' }];
  fakeServer(() => ({
    words: [
      { wordId: 'a', word: '학교', classes },
      { id: 'b', word: '집', translation: '家' },
    ],
  }));
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const { result } = renderHook(() => useWriteWords('book'), { wrapper });
  await waitFor(() =>
    expect(result.current.data?.words).toEqual([
      { id: 'a', word: '학교', translation: '学校' },
      { id: 'b', word: '집', translation: '家' },
    ]),
  );
});
