import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { type FakeRequest, fakeServer } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { fetchOutline } from '../../../courses/fetchOutline';
import { setOnboardingPurposes } from '../../../courses/learningGoals';
import { UiLocaleProvider } from '../../../i18n/uiLocale';
import { useTodayTask } from './useTodayTask';

const wrapper = ({ children }: { children: ReactNode }) => (
  <UiLocaleProvider>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </UiLocaleProvider>
);

test('who learns for a journey is sent to the scenarios, before they were ever opened; a refresh asks for the figures again', async () => {
  const requests: FakeRequest[] = fakeServer(() => ({}));
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  setOnboardingPurposes(['travel']);
  await fetchOutline('starter');
  const { result } = renderHook(useTodayTask, { wrapper });
  await waitFor(() => expect(result.current.task?.id).toBe('rec-scenario-purpose'));

  const asked = () => new Set(requests.map(({ path }) => path));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  const before = asked();
  expect(before.size).toBe(3);
  // Left out, it is 0, and no longer unknown.
  expect(result.current.dueReviews).toBe(0);
  requests.length = 0;
  await act(() => result.current.refresh());
  expect(asked()).toEqual(before);
});
