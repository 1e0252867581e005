import { act, screen } from '@testing-library/react';
import { Profiler } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fetchMessages } from '../../../i18n/messages';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { closeRadio, openRadio, setSleepTimer } from '../state/clock';
import { radio, setRadio } from '../state/radioStore';
import { WordList } from './WordList';

beforeEach(async () => {
  await fetchMessages();
  vi.useFakeTimers();
});
afterEach(() => {
  closeRadio();
  vi.useRealTimers();
});

test('a passing second draws no row anew, a word that was heard does', () => {
  const queue = ['물', '불', '밥'].map((term, at) => ({
    id: `${at}`,
    term,
    reading: '',
    meaning: '',
    source: 'today' as const,
  }));
  setRadio({ queue, index: 0, playingMode: 'walkman', audible: true });
  const drawn = vi.fn();
  renderWithLayers(
    <Profiler id="words" onRender={drawn}>
      <WordList scrubHandle={{ current: null }} />
    </Profiler>,
  );
  screen.getByText('불');
  act(() => {
    openRadio();
    setSleepTimer(15);
  });
  act(() => vi.advanceTimersByTime(500));
  drawn.mockClear();
  const { timerNow } = radio();
  act(() => vi.advanceTimersByTime(3000));
  expect(radio().timerNow).toBeGreaterThan(timerNow);
  // The player reports what was heard.
  act(() => setRadio({ seconds: { '2027-03-15': 3 } }));
  expect(drawn).not.toHaveBeenCalled();
  act(() => setRadio({ plays: { 1: 1 } }));
  expect(drawn).toHaveBeenCalled();
});
