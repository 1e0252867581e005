import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useCurrentUiLocale } from '../../core/currentUiLocale';
import { type FakeRequest, fakeServer, refusal } from '../../core/endpoints/fakeServer';
import { useLearner } from '../../core/learner';
import { clearMeaningResolutionCache, MEANING_RESOLVE_TIMEOUT_MS } from './resolveMeaning';
import { useResolvedMeaning } from './useResolvedMeaning';

let requests: FakeRequest[];
let answer: () => unknown;

beforeEach(() => {
  vi.useFakeTimers();
  clearMeaningResolutionCache();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  useCurrentUiLocale.setState({ locale: 'zh-CN' });
  answer = () => ({ meaning: '苹果', source: 'dictionary' });
  requests = fakeServer(() => answer());
});
afterEach(() => void vi.useRealTimers());

const show = (query: string, candidates: (string | undefined)[] = []) =>
  renderHook((props) => useResolvedMeaning({ language: 'ko-KR', ...props }), {
    initialProps: { query, candidates },
  });
const settle = () => act(() => vi.advanceTimersByTimeAsync(0));

test('a meaning at hand is shown at once, when the learner can read it', async () => {
  expect(show('사과', ['', '-', '苹果']).result.current).toEqual({
    meaning: '苹果',
    source: 'response',
    state: 'ready',
  });
  expect(show(' ').result.current.state).toBe('missing');
  expect(requests).toEqual([]);

  const { result } = show('사과', ['apple']);
  expect(result.current.state).toBe('resolving');
  await settle();
  expect(result.current).toEqual({ meaning: '苹果', source: 'dictionary', state: 'ready' });
  act(() => useCurrentUiLocale.setState({ locale: 'en' }));
  expect(result.current.meaning).toBe('apple');
  expect(requests).toHaveLength(1);
});

test('screens share one question; only a failed one is asked again', async () => {
  answer = () => ({ meaning: '暂无释义' });
  const [first, second] = [show('Apple'), show('apple ')];
  await settle();
  expect([first.result.current.state, second.result.current.state]).toEqual(['missing', 'missing']);
  show('apple');
  expect(requests).toHaveLength(1);

  answer = () => null;
  const unknown = show('plum');
  await settle();
  expect(unknown.result.current.state).toBe('missing');

  answer = () => {
    throw refusal(500);
  };
  const failed = show('pear');
  await settle();
  expect(failed.result.current.state).toBe('missing');
  answer = () => ({ meaning: '梨' });
  const again = show('pear');
  await settle();
  expect(again.result.current.meaning).toBe('梨');
});

test('a late answer serves the next screen, not the one that gave up', async () => {
  let reply = (_: unknown) => {};
  answer = () => new Promise((resolve) => (reply = resolve));
  const { result, rerender } = show('사과');
  await act(() => vi.advanceTimersByTimeAsync(MEANING_RESOLVE_TIMEOUT_MS));
  expect(result.current.state).toBe('missing');
  reply({ meaning: '苹果' });
  await settle();
  expect(result.current.state).toBe('missing');
  const next = show('사과');
  await settle();
  expect(next.result.current.meaning).toBe('苹果');

  rerender({ query: '배', candidates: [] });
  expect(result.current.state).toBe('resolving');
});

test('a guest asks nothing', () => {
  useLearner.setState({ status: 'guest', user: null });
  expect(show('사과').result.current.state).toBe('missing');
  expect(requests).toEqual([]);
});
