import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { queryClient } from '../../../core/queries/queryClient';
import { starter } from '../../../data/outlines/starter';
import { UiLocaleProvider } from '../../../i18n/uiLocale';
import { useCourseLesson } from './useCourseLesson';

const wrapper = ({ children }: { children: ReactNode }) => (
  <UiLocaleProvider>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </UiLocaleProvider>
);

test('a lesson opens although its written questions fail to load', async () => {
  const { files } = await starter.kr();
  vi.spyOn(files, 'kr_s1_l01/goals').mockRejectedValue(new Error('offline'));
  const { result } = renderHook(() => useCourseLesson('kr_s1_l01'), { wrapper });
  await waitFor(() => expect(result.current.data?.lesson.title).toBe('你好，我是……'));
  expect(result.current.data?.lesson.exercisePool).toBeUndefined();
});
