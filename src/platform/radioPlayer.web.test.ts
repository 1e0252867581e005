import { afterEach, expect, test, vi } from 'vitest';
import type { RadioPlaybackEvent } from './radioMedia';

/** Loads for ever, and gives up a clip for the next one. */
class SlowAudio extends EventTarget {
  static plays = 0;
  static isPaused = true;
  static only: SlowAudio | undefined;
  giveUp?: () => void;
  constructor() {
    super();
    SlowAudio.only = this;
  }
  load(): void {}
  removeAttribute(): void {}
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
const downloads = vi.hoisted(() => ({ kept: [] as string[], isOffline: false }));
vi.mock('./radioDownloads.web', () => ({
  async recordingAt(url: string) {
    if (downloads.isOffline && !downloads.kept.includes(url)) throw new Error();
    return new Blob();
  },
  isKept: async (url: string) => downloads.kept.includes(url),
  keepRecording() {},
}));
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

test.each([
  ['word', 'c', true],
  ['word', '', false],
  ['transcript', 'c', false],
] as const)(
  'offline, after a missing %s, with "%s" on the device: goes on is %s',
  async (part, kept, goesOn) => {
    Object.assign(downloads, { kept: [...kept], isOffline: true });
    const plays = SlowAudio.plays;
    const clips = [...'abc'].map((url, position) => ({ part, position, repeat: 1, url }));
    const mode = part === 'word' ? 'walkman' : 'radio';
    const events: Partial<RadioPlaybackEvent>[] = [];
    const request = JSON.stringify({ mode, clips, start: 0, listeningSeconds: 0, loop: true });
    startQueue(request, { 'radio.audioRetry': 'silence' }, (event) => events.push(JSON.parse(event)));
    if (goesOn) {
      await vi.waitFor(() => expect(SlowAudio.plays).toBe(plays + 1));
      expect(events.at(-1)).toMatchObject({ position: 2, playing: true, isAfterGap: true });
      // What is there but makes no sound stops the tape: an endless one would race.
      SlowAudio.only?.giveUp?.();
    }
    await vi.waitFor(() => expect(events.at(-1)).toMatchObject({ playing: false, error: 'silence' }));
  },
);
