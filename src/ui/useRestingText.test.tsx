/*
 * Types into a real SearchField under fake timers and checks when onRest hears of the text. Plain
 * typing is told after 280 ms of rest, while letters held by an input method wait up to 1500 ms.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { renderWithLayers } from './layers/renderWithLayers';
import { SearchField } from './SearchField';

const onRest = vi.fn();

function Field() {
  const [text, setText] = useState('');
  return (
    <SearchField value={text} onChangeText={setText} onRest={onRest} placeholder="搜索" clearLabel="清除" />
  );
}

const field = () => screen.getByRole('textbox');
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const wait = (ms: number) => act(() => vi.advanceTimersByTime(ms));
/** Letters that an input method holds until they are a character. */
const hold = (data: string) => {
  // The composition event comes first, so the longer pause already holds when the text changes.
  fireEvent(field(), new CompositionEvent('compositionupdate', { data }));
  type(data);
};

beforeEach(() => {
  vi.useFakeTimers();
  renderWithLayers(<Field />);
  // The timer also runs for the text at mount; this lets it fire, and the mock is cleared of that
  // call.
  wait(300);
  onRest.mockClear();
});
afterEach(() => void vi.useRealTimers());

test('tells the text once the learner stops typing', () => {
  for (const text of ['a', 'an', 'ann']) {
    type(text);
    // Less than the 280 ms of rest, so each letter cancels the timer of the one before; 200 + 80
    // after the last one completes it.
    wait(200);
  }
  expect(onRest).not.toHaveBeenCalled();
  wait(80);
  expect(onRest.mock.calls).toEqual([['ann']]);
});

test.each([
  ['Pinyin', ['x', 'xie'], '谢'],
  ['a Korean vowel that is missing', ['ㅎ'], '하'],
])('waits for %s', (_, held, text) => {
  for (const letters of held) {
    hold(letters);
    // Longer than the normal rest but short of 1500 ms, and each new text starts the wait again.
    wait(1000);
  }
  expect(onRest).not.toHaveBeenCalled();
  type(text);
  fireEvent(field(), new CompositionEvent('compositionend', { data: text }));
  wait(280);
  expect(onRest.mock.calls).toEqual([[text]]);
});

test('a keyboard that holds every word does not keep the learner waiting for ever', () => {
  // No compositionend follows, so only the long pause can release the word.
  hold('annyeong');
  wait(1500);
  expect(onRest.mock.calls).toEqual([['annyeong']]);
});
