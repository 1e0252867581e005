import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { fakeServer, refusal } from '../../core/endpoints/fakeServer';
import { useLearner } from '../../core/learner';
import { queryClient } from '../../core/queries/queryClient';
import { useSystemDueReviewWords } from './useDueReviews';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('due words of all begun books: a large book in smaller bites, a broken one left out', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const due = (id: string) => ({ id, learningType: 'review' });
  fakeServer(({ path, body }) => {
    if (path.endsWith('/user-books')) {
      const book = (id: string, learnedWords: number, languageCode = 'KR ') => ({
        id,
        learnedWords,
        languageCode,
      });
      return [
        book('small', 3),
        book('large', 9),
        book('broken', 1),
        book('unread', 0),
        book('other', 5, 'ja'),
      ];
    }
    if (body.bookId === 'broken' || (body.bookId === 'large' && body.dailyReviewLimit > 20))
      throw refusal(500);
    if (body.bookId === 'large') return { records: [due('b'), due('c')] };
    return { records: [due('a'), due('b'), { id: 'n', learningType: 'new' }] };
  });

  const { result } = renderHook(() => useSystemDueReviewWords('large'), { wrapper });
  await waitFor(() => expect(result.current.data).toBeDefined());
  expect(result.current.data).toEqual({
    records: [due('a'), due('b'), due('c')],
    bookIdsByWordId: { a: ['small'], b: ['small', 'large'], c: ['large'] },
    attemptedBookIds: ['small', 'large', 'broken'],
    failedBookCount: 1,
  });
});
