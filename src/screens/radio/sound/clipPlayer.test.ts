import { beforeEach, expect, test, vi } from 'vitest';
import { PRODUCTION_MEDIA_ORIGIN } from '../../../core/api/apiConfig';
import { storage } from '../../../core/storage/storage';
import { playRadioClip } from './clipPlayer';

const device = vi.hoisted(() => ({
  started: [] as string[],
  end: null as null | (() => void),
}));
vi.mock('../../../platform/audioPlayer', () => ({
  audioPlayer: {
    start: async (uri: string) => void device.started.push(uri.slice(-1)),
    stop: async () => {},
    setEndListener: (listener: (() => void) | null) => {
      device.end = listener;
    },
  },
}));

const play = (text: string, signal = new AbortController().signal) =>
  playRadioClip({ text, language: 'kr', speed: 1, isRadio: false, signal, onAudible() {} });

beforeEach(() => {
  vi.useFakeTimers();
  device.started = [];
  for (const text of ['a', 'b']) {
    storage.setItem(`radio-recording:kr:false:${text}`, `${PRODUCTION_MEDIA_ORIGIN}/speech/${text}`);
  }
});

test('a clip that never tells its end gives way after three minutes', async () => {
  const first = expect(play('a')).rejects.toThrow('录音播放超时，请重试');
  const second = play('b');
  await vi.advanceTimersByTimeAsync(179_999);
  expect(device.started).toEqual(['a']);
  await vi.advanceTimersByTimeAsync(1);
  await first;
  await vi.advanceTimersByTimeAsync(0);
  expect(device.started).toEqual(['a', 'b']);
  device.end?.();
  expect(await second).toBe(true);
});

test('a clip that is cancelled while it is looked up makes no sound', async () => {
  const cancelled = new AbortController();
  const first = play('a', cancelled.signal);
  cancelled.abort();
  expect(await first).toBe(false);
  expect(device.started).toEqual([]);
});
