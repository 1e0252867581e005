import { afterEach, expect, test, vi } from 'vitest';
import { audioPlayer as phonePlayer } from './audioPlayer.ts';
import { audioPlayer as browserPlayer } from './audioPlayer.web';

/** The package without the host's change: it takes a speed only for a clip that plays. */
const native = vi.hoisted(() => ({
  begin: () => {},
  refuse: (_reason: Error): void => {},
  isPlaying: false,
  speed: 1,
}));
vi.mock('react-native-nitro-sound', () => ({
  createSound: () => ({
    startPlayer: () =>
      new Promise<void>((resolve, reject) => {
        native.refuse = reject;
        native.begin = () => {
          native.isPlaying = true;
          resolve();
        };
      }),
    stopPlayer: async () => native.refuse(new Error('Player start was superseded')),
    async setPlaybackSpeed(speed: number) {
      if (!native.isPlaying) throw new Error('No player instance');
      native.speed = speed;
    },
  }),
}));
afterEach(() => vi.unstubAllGlobals());

test('a clip that is stopped while it loads has not failed on a phone; one that does not load has', async () => {
  const stopped = phonePlayer.start('a.mp3', 1);
  await phonePlayer.stop();
  await expect(stopped).resolves.toBeUndefined();
  const broken = phonePlayer.start('b.mp3', 1);
  native.refuse(new Error('MediaPlayer error'));
  await expect(broken).rejects.toThrow('MediaPlayer error');
});

test('a player that keeps no speed for the next clip is told it as soon as the clip plays', async () => {
  const started = phonePlayer.start('a.mp3', 0.75);
  native.begin();
  await started;
  expect(native.speed).toBe(0.75);
});

test('a clip whose place another one took has not failed in a browser; one that may not play has', async () => {
  let fault = 'AbortError';
  class Player {
    addEventListener() {}
    play = () => Promise.reject(new DOMException('', fault));
  }
  vi.stubGlobal('Audio', Player);
  await expect(browserPlayer.start('https://media.example/a.mp3', 1)).resolves.toBeUndefined();
  fault = 'NotAllowedError';
  await expect(browserPlayer.start('https://media.example/b.mp3', 1)).rejects.toThrow();
});
