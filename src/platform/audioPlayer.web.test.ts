import { afterEach, expect, test, vi } from 'vitest';
import { audioPlayer } from './audioPlayer.web';

afterEach(() => vi.unstubAllGlobals());

test('a clip whose place another one took has not failed; one that may not play has', async () => {
  let fault = 'AbortError';
  class Player {
    addEventListener() {}
    play = () => Promise.reject(new DOMException('', fault));
  }
  vi.stubGlobal('Audio', Player);
  await expect(audioPlayer.start('https://media.example/a.mp3')).resolves.toBeUndefined();
  fault = 'NotAllowedError';
  await expect(audioPlayer.start('https://media.example/b.mp3')).rejects.toThrow();
});
