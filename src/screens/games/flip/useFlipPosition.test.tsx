import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useToasts } from '../../../ui/toasts';
import type { FlipCards } from './flipCards';
import { useFlipPosition } from './useFlipPosition';

const cards = (count: number) =>
  Array.from({ length: count }, (_, i) => ({ wordId: `${i}`, word: `${i}`, translation: '' }));
const book = (more: Partial<FlipCards>): FlipCards => ({ list: 'a', words: cards(2), total: 5, ...more });

test('the card after the last loaded one waits for its page, and stays where it is when that fails', async () => {
  const loadMore = vi.fn().mockRejectedValueOnce(new Error('no connection')).mockResolvedValue(cards(4));
  const { result, rerender } = renderHook(useFlipPosition, { initialProps: book({ loadMore }) });
  await act(() => result.current.next());
  await act(() => result.current.next());
  expect(result.current.index).toBe(1);
  expect(useToasts.getState().map(({ message }) => message)).toEqual(['no connection']);
  await act(() => result.current.next());
  rerender(book({ loadMore, words: cards(4) }));
  expect(result.current.index).toBe(2);
});

test('a jump is over when the learner has chosen other cards meanwhile', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  let arrive = (_words: FlipCards['words']) => {};
  const loadMore = vi.fn(() => new Promise<FlipCards['words']>((resolve) => (arrive = resolve)));
  const { result, rerender } = renderHook(useFlipPosition, { initialProps: book({ loadMore }) });
  act(() => void result.current.jump());
  await waitFor(() => expect(loadMore).toHaveBeenCalledTimes(1));
  rerender(book({ list: 'b', loadMore, words: cards(5) }));
  await act(async () => arrive(cards(4)));
  expect(result.current.index).toBe(0);
  expect(loadMore).toHaveBeenCalledTimes(1);
});
