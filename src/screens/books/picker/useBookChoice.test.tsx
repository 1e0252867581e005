import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { type FakeRequest, fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import type { WordBook } from '../../../core/records/book';
import { useBookChoice } from './useBookChoice';

const presentGuestLogin = vi.fn();
vi.mock('../../../auth/guestLogin', () => ({ useGuestLogin: () => ({ presentGuestLogin }) }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const BOOK = { id: 'other', name: '别的书', keywords: [] } satisfies WordBook;
const SAVED = {
  languageCode: 'kr',
  source: 'active_book',
  mastery: 'all',
  lastRating: 'all',
  dueOnly: false,
  roundSize: 50,
};

let requests: FakeRequest[];
let isDown: boolean;
const changes = () => requests.filter(({ method, path }) => method === 'PUT' || path.endsWith('active-book'));

function show() {
  const calls = { onPracticeChanged: vi.fn(), onClose: vi.fn(), setSettingsOpen: vi.fn() };
  const { result } = renderHook(() => useBookChoice(calls), { wrapper });
  return { result, calls };
}

beforeEach(() => {
  queryClient.clear();
  presentGuestLogin.mockClear();
  isDown = false;
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  requests = fakeServer(({ method, body }) => {
    if (isDown) throw refusal(400);
    return method === 'PUT' ? body : SAVED;
  });
});

test('the wrong answers are practised as they were last set up', async () => {
  const { result, calls } = show();
  await waitFor(() => expect(result.current.saved.isSuccess).toBe(true));
  act(() => result.current.selectWrong());
  await waitFor(() => expect(calls.onClose).toHaveBeenCalled());
  expect(changes()[0]?.body).toEqual({ ...SAVED, source: 'wrong_answers' });
  expect(calls.onPracticeChanged).toHaveBeenCalledWith({ ...SAVED, source: 'wrong_answers' });
});

test('nothing changes when the server refuses, and what was set up can be looked at', async () => {
  isDown = true;
  const { result, calls } = show();
  act(() => result.current.selectWrong());
  expect(calls.setSettingsOpen).toHaveBeenCalledWith(true);
  act(() => result.current.selectBook(BOOK, 'mine'));
  await waitFor(() => expect(changes()).toHaveLength(1));
  await waitFor(() => expect(result.current.selectingId).toBeUndefined());
  expect(calls.onPracticeChanged).not.toHaveBeenCalled();
});

test('the current book closes the sheet; a guest is asked to sign in for another', () => {
  const { result, calls } = show();
  act(() => result.current.selectBook(BOOK, 'other'));
  expect(calls.onClose).toHaveBeenCalled();

  act(() => useLearner.setState({ status: 'guest', user: null }));
  for (const choose of ['selectWrong', 'openWrong'] as const) act(() => result.current[choose]());
  act(() => result.current.selectBook(BOOK, 'mine'));
  expect(presentGuestLogin).toHaveBeenCalledTimes(3);
  expect(changes()).toEqual([]);
});
