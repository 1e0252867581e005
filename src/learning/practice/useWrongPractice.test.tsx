import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { defaultWordPracticeSource } from '../../core/endpoints/activeBookApi';
import { fakeServer } from '../../core/endpoints/fakeServer';
import { useLearner } from '../../core/learner';
import { queryClient } from '../../core/queries/queryClient';
import { useSetWordPracticeSource, useWordPracticeSource } from './useWrongPractice';

test('what a page asks for while another source is being saved does not bring back the one before', async () => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  const [before, after] = [{ source: 'active_book' }, { source: 'wrong_answers' }] as const;
  const answers: ((source: object) => void)[] = [];
  fakeServer(() => new Promise((resolve) => answers.push(resolve)));
  const { result } = renderHook(
    () => ({ shown: useWordPracticeSource(), save: useSetWordPracticeSource() }),
    {
      wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
    },
  );
  const asked = (times: number) => waitFor(() => expect(answers).toHaveLength(times));
  await asked(1);
  answers[0]?.(before);
  await waitFor(() => expect(result.current.shown.data).toEqual(before));

  act(() => result.current.save.mutate({ ...defaultWordPracticeSource('ja'), ...after }));
  await asked(2);
  act(() => void result.current.shown.refetch());
  await asked(3);
  answers[1]?.(after);
  await waitFor(() => expect(result.current.save.isSuccess).toBe(true));
  await act(async () => answers[2]?.(before));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(result.current.shown.data).toEqual(after);
});
