import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../core/endpoints/fakeServer';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { writeStroke } from '../../../writing/pad/strokeFixture';
import { studyWord } from '../stageFixture';
import { LearnStage } from './LearnStage';
import type { LearnStageProps } from './learnStageProps';

// It belongs to a page that can be left.
vi.mock('./LearnRecorder', () => ({ LearnRecorder: ({ tools }: { tools(): ReactNode }) => tools() }));

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

const stage = (props: Partial<LearnStageProps> = {}): LearnStageProps => ({
  word: studyWord('1', '하세요'),
  isLast: false,
  onNext: vi.fn(),
  onSkip: vi.fn(),
  sessionCurrent: 1,
  sessionTotal: 2,
  isFavorite: false,
  favoriteDisabled: false,
  onToggleFavorite: vi.fn(),
  onLockPress: vi.fn(),
  lockTitle: '今日新学试写已用完',
  lockMessage: '',
  lockActionLabel: '',
  ...props,
});

test('a word that is written in two goes leads on once', async () => {
  const read = ['하세', '요'];
  fakeServer(() => ({ results: [read.shift()] }));
  const props = stage({ isLast: true, onCharInk: vi.fn(), onWordHandwritten: vi.fn() });
  renderWithLayers(<LearnStage {...props} />);

  await writeStroke(vi.advanceTimersByTimeAsync);
  expect(screen.queryByRole('button', { name: '开始默写' })).toBeNull();
  await writeStroke(vi.advanceTimersByTimeAsync);
  expect(vi.mocked(props.onCharInk ?? vi.fn()).mock.calls.map(([index]) => index)).toEqual([0, 2]);
  expect(props.onWordHandwritten).toHaveBeenCalledOnce();
  await vi.waitFor(async () => {
    await act(async () => {});
    expect(screen.getByRole('tab', { name: '详解', selected: true })).toBeTruthy();
  });
  press('开始默写');
  expect(props.onNext).toHaveBeenCalledOnce();
});

test('a skip counts only once the stage has stood for a moment, then at every word', () => {
  const props = stage();
  const { rerender } = renderWithLayers(<LearnStage {...props} />);
  act(() => void vi.advanceTimersByTime(500));
  press('跳过当前词');
  expect(props.onSkip).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: '上一词' })).toHaveProperty('disabled', true);
  act(() => void vi.advanceTimersByTime(200));
  press('跳过当前词');
  rerender(<LearnStage {...props} word={studyWord('2', '네')} />);
  press('跳过当前词');
  expect(props.onSkip).toHaveBeenCalledTimes(2);
});

test('who skips by key stays at that button, and skips one word with each press', () => {
  const props = stage();
  const { rerender } = renderWithLayers(<LearnStage {...props} />);
  const skip = () => screen.getByRole('button', { name: '跳过当前词' });
  skip().focus();
  fireEvent.keyDown(skip(), { key: 'Enter' });
  rerender(<LearnStage {...props} word={studyWord('2', '네')} />);
  expect(document.activeElement).toBe(skip());
  const isPressed = (repeat: boolean) => fireEvent.keyDown(skip(), { key: 'Enter', repeat });
  expect(isPressed(true)).toBe(false);
  expect(isPressed(false)).toBe(true);
  // The last word's button leads on to the test, which nobody asked for yet.
  rerender(<LearnStage {...props} isLast word={studyWord('3', '물')} />);
  expect(document.activeElement?.role).not.toBe('button');
  expect(document.activeElement?.textContent).toContain('词3');
});

test('a guest, for whom no word is played, hears it before its meaning', () => {
  renderWithLayers(<LearnStage {...stage({ word: studyWord('7', '물') })} />);
  act(() => void vi.advanceTimersByTime(100));
  const said = [...document.querySelectorAll<HTMLElement>('body > [aria-live] > *')];
  expect(said.slice(-2).map(({ lang, textContent }) => [lang, textContent])).toEqual([
    ['ko', '물'],
    ['', '词7'],
  ]);
});

test('the ink of a word that was left does not count for the next one', async () => {
  fakeServer(() => ({ results: ['네'] }));
  const props = stage({ word: studyWord('1', '네'), onWordHandwritten: vi.fn() });
  const { rerender } = renderWithLayers(<LearnStage {...props} />);
  await writeStroke(async () => {});
  rerender(<LearnStage {...props} word={studyWord('2', '네')} />);
  await act(() => vi.advanceTimersByTimeAsync(3000));
  expect(props.onWordHandwritten).not.toHaveBeenCalled();
});

test('the demonstration makes room once the word is written', async () => {
  fakeServer(() => ({ results: ['네'] }));
  renderWithLayers(<LearnStage {...stage({ word: studyWord('1', '네') })} />);
  const find = (name: string) =>
    vi.waitFor(async () => {
      await act(async () => {});
      return screen.getByRole('button', { name });
    });
  fireEvent.click(await find('查看书写步骤'));
  await find('暂停笔顺');
  // The ink that was on the pad is read while the learner looks on.
  await writeStroke(vi.advanceTimersByTimeAsync);
  expect(screen.queryByRole('button', { name: '暂停笔顺' })).toBeNull();
  press('进入下一词');
});

test('a guest without words left finds the way to sign in and no tools', () => {
  const props = stage({ handwritingLocked: true });
  renderWithLayers(<LearnStage {...props} />);
  expect(screen.queryByRole('button', { name: '跳过当前词' })).toBeNull();
  press('今日新学试写已用完');
  expect(props.onLockPress).toHaveBeenCalledOnce();
});
