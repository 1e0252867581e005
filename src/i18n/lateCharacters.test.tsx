import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { currentUiLocale } from '../core/currentUiLocale';
import { UiLocaleProvider, useUiLocale } from './uiLocale';

let arrive = () => {};

vi.mock('./traditional/taiwanWords', async (load) => {
  await new Promise<void>((resolve) => (arrive = resolve));
  return load();
});

/** What a screen draws. */
function useText() {
  const { t, setLocale } = useUiLocale();
  return { text: t('common.retry'), setLocale };
}

test('Traditional characters that come late are drawn when they come', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { result } = renderHook(useText, { wrapper: UiLocaleProvider });
  await act(async () => result.current.setLocale('zh-TW'));
  await act(() => vi.advanceTimersByTimeAsync(8000));
  expect(currentUiLocale()).toBe('zh-TW');
  expect(result.current.text).toBe('重试');
  vi.useRealTimers();

  arrive();
  await vi.waitFor(() => expect(result.current.text).toBe('重試'));
});
