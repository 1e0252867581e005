import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { QuestionAudio } from './QuestionAudio';

const sound = vi.hoisted(() => ({ signal: undefined as AbortSignal | undefined, stops: 0 }));
vi.mock('../../../core/sound/audio', async (original) => ({
  ...(await original<object>()),
  tryPlayAudioUrl: async (_url: string, _speed: undefined, signal: AbortSignal) => {
    sound.signal = signal;
    return true;
  },
  stopAudio: async () => void sound.stops++,
}));

test('the recording of an exam falls silent with its page; one that nobody played stops nothing', () => {
  renderWithLayers(<QuestionAudio src="/audio/p.mp3" />).unmount();
  expect(sound.stops).toBe(0);
  const { unmount } = renderWithLayers(<QuestionAudio src="/audio/p.mp3" />);
  fireEvent.click(screen.getByRole('button'));
  unmount();
  expect([sound.signal?.aborted, sound.stops]).toEqual([true, 1]);
});
