import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { fakeServer } from '../../core/endpoints/fakeServer';
import { queryClient } from '../../core/queries/queryClient';
import { useWord } from './useWord';

test('an answer that names no word is none, and no page of an empty one', async () => {
  fakeServer(() => ({ id: 'lost', classes: [] }));
  const { result } = renderHook(() => useWord('lost'), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await waitFor(() => expect(result.current.detail).toBeDefined());
  expect(result.current).toMatchObject({ word: undefined, isLoading: false, isError: false });
});
