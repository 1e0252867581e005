import { afterEach, expect, test, vi } from 'vitest';
import { audioPlayer as phonePlayer } from './audioPlayer.ts';
import { audioPlayer as browserPlayer } from './audioPlayer.web';

const native = vi.hoisted(() => ({ refuse: (_reason: Error): void => {} }));
vi.mock('react-native-nitro-sound', () => ({
  createSound: () => ({
    startPlayer: () =>
      new Promise((_, reject) => {
        native.refuse = reject;
      }),
    stopPlayer: async () => native.refuse(new Error('Player start was superseded')),
  }),
}));
afterEach(() => vi.unstubAllGlobals());

test('a clip that is stopped while it loads has not failed on a phone; one that does not load has', async () => {
  const stopped = phonePlayer.start('a.mp3');
  await phonePlayer.stop();
  expect(await stopped).toBe(false);
  const broken = phonePlayer.start('b.mp3');
  native.refuse(new Error('MediaPlayer error'));
  await expect(broken).rejects.toThrow('MediaPlayer error');
});

test('a clip whose place another one took has not failed in a browser; one that may not play has', async () => {
  let fault = 'AbortError';
  class Player {
    addEventListener() {}
    play = () => Promise.reject(new DOMException('', fault));
  }
  vi.stubGlobal('Audio', Player);
  await expect(browserPlayer.start('https://media.example/a.mp3')).resolves.toBe(false);
  fault = 'NotAllowedError';
  await expect(browserPlayer.start('https://media.example/b.mp3')).rejects.toThrow();
});
