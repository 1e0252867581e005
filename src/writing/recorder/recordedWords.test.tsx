import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { fakeServer, refusal } from '../../core/endpoints/fakeServer';
import { useLearner } from '../../core/learner';
import { applyRecordingWall, setWordRecorded, useRecordedWords } from './recordedWords';

const signIn = (id: string) => act(() => useLearner.setState({ status: 'authenticated', user: { id } }));
const wall = (...wordIds: string[]) => ({
  wordCount: 0,
  recordingCount: 0,
  words: wordIds.map((wordId) => ({
    wordId,
    word: wordId,
    latest: { id: wordId, audioUrl: '', createdAt: '' },
  })),
});

test('every mark of a recorded word follows the same list, which is its owner’s alone', async () => {
  let reply = (): unknown => {
    throw refusal(500);
  };
  const requests = fakeServer(() => reply());
  const { result, unmount } = renderHook(useRecordedWords);
  expect(result.current).toBeNull();
  signIn('7');
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  expect(result.current).toBeNull();
  unmount();

  // A reader that comes later tries again, and two ask once.
  reply = () => wall('a');
  const { result: one } = renderHook(useRecordedWords);
  const { result: other } = renderHook(useRecordedWords);
  await waitFor(() => expect(one.current).toEqual(new Set(['a'])));
  expect(other.current).toBe(one.current);
  expect(requests).toHaveLength(2);

  act(() => setWordRecorded('7', 'b', true));
  act(() => setWordRecorded('7', 'a', false));
  act(() => setWordRecorded('8', 'c', true));
  expect(one.current).toEqual(new Set(['b']));

  // The wall of the next learner is on its way when a screen shows a newer one.
  let arrive = (_wall: unknown): void => {};
  reply = () =>
    new Promise((resolve) => {
      arrive = resolve;
    });
  signIn('8');
  expect(one.current).toBeNull();
  await vi.waitFor(() => expect(requests).toHaveLength(3));
  act(() => applyRecordingWall('8', wall('new') as never));
  await act(async () => arrive(wall('old')));
  expect(one.current).toEqual(new Set(['new']));
});
