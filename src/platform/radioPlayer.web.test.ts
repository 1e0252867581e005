import { afterEach, expect, test, vi } from 'vitest';
import type { RadioPlaybackEvent } from './radioMedia';

/** Loads for ever, and gives up a clip for the next one. */
class SlowAudio extends EventTarget {
  static plays = 0;
  static isPaused = true;
  giveUp?: () => void;
  play(): Promise<void> {
    this.giveUp?.();
    SlowAudio.plays += 1;
    SlowAudio.isPaused = false;
    return new Promise((_, reject) => {
      this.giveUp = () => reject(new Error());
    });
  }
  pause(): void {
    SlowAudio.isPaused = true;
  }
}
vi.stubGlobal('Audio', SlowAudio);
vi.mock('./radioDownloads.web', () => ({ recordingAt: async () => new Blob(), keepRecording() {} }));
vi.stubGlobal('navigator', {});
const { command, setDeadline, startQueue } = await import('./radioPlayer.web');
const { radioMedia } = await import('./radioMedia.web');

afterEach(() => void vi.useRealTimers());

test('an episode that was to be the last goes on when the learner takes that back', async () => {
  vi.useFakeTimers();
  const events: RadioPlaybackEvent[] = [];
  const line = (episodeId: string) => ({
    episodeId,
    part: 'transcript',
    position: 0,
    repeat: 1,
    pauseMs: 1000,
  });
  const request = { scope: 's', mode: 'radio', clips: [line('a'), line('b')], start: 0, listeningSeconds: 0 };
  startQueue(JSON.stringify(request), {}, (event) => events.push(JSON.parse(event)));
  command('finishEpisode');
  setDeadline(0);
  await vi.advanceTimersByTimeAsync(1500);
  expect(events.at(-1)).toMatchObject({ active: true, episodeId: 'b' });
  command('finishEpisode');
  await vi.advanceTimersByTimeAsync(1000);
  expect(events.at(-1)).toMatchObject({ active: false, finished: true });
});

test('a stop that comes while the player is still being fetched is obeyed', async () => {
  const radio = radioMedia();
  const clips = [{ part: 'meaning', position: 0, repeat: 1, pauseMs: 1000 }];
  const started = radio?.startQueue(JSON.stringify({ clips, start: 0, listeningSeconds: 0 }));
  radio?.playbackCommand('stop');
  await started;
  expect(JSON.parse((await radio?.playbackState()) ?? '')).toMatchObject({ active: false });
});

test('a clip that was left while it loaded does not stop the next one', async () => {
  const clips = [{ part: 'word', position: 0, repeat: 1, url: 'https://sound/a' }];
  const request = JSON.stringify({ clips, start: 0, listeningSeconds: 0 });
  for (const plays of [1, 2]) {
    startQueue(request, {}, () => {});
    await vi.waitFor(() => expect(SlowAudio.plays).toBe(plays));
  }
  await new Promise(setImmediate);
  expect(SlowAudio.isPaused).toBe(false);
});
