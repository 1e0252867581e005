import { onlineManager } from '@tanstack/react-query';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useAlerts } from '../../../ui/alerts';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { QuestionAudio } from './QuestionAudio';

const sound = vi.hoisted(() => ({ signal: undefined as AbortSignal | undefined, stops: 0, plays: true }));
vi.mock('../../../core/sound/audio', async (original) => ({
  ...(await original<object>()),
  tryPlayAudioUrl: async (_url: string, _speed: undefined, signal: AbortSignal) => {
    sound.signal = signal;
    return sound.plays;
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

test.each([
  [true, '打开音频时出错'],
  [false, '现在没有网络，听力播放不了。联网后可以再听。'],
])('why a recording stays silent, online: %s', async (isOnline, reason) => {
  sound.plays = false;
  onlineManager.setOnline(isOnline);
  renderWithLayers(<QuestionAudio src="/audio/p.mp3" />);
  fireEvent.click(screen.getByRole('button'));
  await waitFor(() => expect(useAlerts.getState().at(-1)?.message).toContain(reason));
  onlineManager.setOnline(true);
});
