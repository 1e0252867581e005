import { afterEach, expect, test, vi } from 'vitest';
import type { RadioPlaybackEvent } from './radioMedia';

vi.stubGlobal('Audio', class {});
vi.stubGlobal('navigator', {});
const { command, setDeadline, startQueue } = await import('./radioPlayer.web');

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
