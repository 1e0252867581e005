import { expect, test, vi } from 'vitest';
import { nextSound } from '../../core/sound/nextSound';
import { createRecordingPlayback, type PlaybackStep } from './recordingPlayback';

vi.mock('../../core/sound/audio', () => ({ stopAudio: async () => {} }));
vi.mock('../../core/sound/trackedPlayback', () => ({}));

/** A sound that ends when the test says so. */
function sound(row: string) {
  let end: (wasHeard: boolean) => void = () => {};
  const run = vi.fn<PlaybackStep['run']>(
    () =>
      new Promise((resolve) => {
        end = resolve;
      }),
  );
  return { step: { row, run }, run, end: (wasHeard: boolean) => end(wasHeard) };
}
const settled = () => new Promise((done) => setTimeout(done));

test('two sounds play in turn; asked for again, both stop', async () => {
  const onError = vi.fn();
  const playback = createRecordingPlayback(onError);
  const [original, mine] = [sound('standard'), sound('mine')];
  const request = {
    key: 'alternate',
    errorKey: 'recording.compareError',
    steps: [original.step, mine.step],
  } as const;
  const alternate = () => playback.play({ ...request, steps: [...request.steps] });
  void alternate();
  original.run.mock.calls[0]?.[0](300, 600);
  expect(playback.state.getState()).toEqual({
    playing: { key: 'alternate', row: 'standard', progress: 0.5 },
    durations: { standard: 600 },
  });
  original.end(true);
  await settled();
  expect(playback.state.getState().playing?.row).toBe('mine');
  void alternate();
  mine.end(false);
  await settled();
  expect(playback.state.getState().playing).toBeNull();
  expect(onError).not.toHaveBeenCalled();

  void alternate();
  original.end(false);
  await settled();
  expect(onError).toHaveBeenCalledExactlyOnceWith('recording.compareError');
  expect(mine.run).toHaveBeenCalledOnce();
});

test('a comparison ends without a complaint when the learner listens to something else', async () => {
  const onError = vi.fn();
  const playback = createRecordingPlayback(onError);
  const [original, mine] = [sound('standard'), sound('mine')];
  void playback.play({ key: 'a', errorKey: 'recording.compareError', steps: [original.step, mine.step] });
  nextSound();
  original.end(false);
  await settled();
  expect(playback.state.getState().playing).toBeNull();
  expect([mine.run, onError].map(({ mock }) => mock.calls)).toEqual([[], []]);
});
