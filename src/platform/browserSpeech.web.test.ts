import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { speakInBrowser, stopSpeech } from './browserSpeech.web';

class Utterance {
  onstart?: (() => void) | null;
  onend?: () => void;
  onerror?: (event: { error: string }) => void;
  constructor(readonly text: string) {}
}
const spoken: Utterance[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  spoken.length = 0;
  vi.stubGlobal('SpeechSynthesisUtterance', Utterance);
  vi.stubGlobal('speechSynthesis', {
    getVoices: () => [{ lang: 'zh-HK' }],
    speak: (utterance: Utterance) => spoken.push(utterance),
    // As in some browsers, it tells nobody.
    cancel: () => {},
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const speak = (text: string) => speakInBrowser(text, /^zh-HK/, 1);

test('a voice that never begins has failed, one that never tells its end has spoken', async () => {
  const mute = expect(speak('一')).rejects.toThrow();
  await vi.runAllTimersAsync();
  await mute;

  const endless = speak('二');
  await vi.advanceTimersByTimeAsync(0);
  spoken.at(-1)?.onstart?.();
  await vi.runAllTimersAsync();
  expect(await endless).toBe(true);
});

test('speech that is stopped or replaced ends at once, and does not begin later', async () => {
  const first = speak('一');
  await vi.advanceTimersByTimeAsync(0);
  const second = speak('二');
  // Stopped while it still looks for its voice.
  stopSpeech();
  expect(await Promise.all([first, second])).toEqual([false, false]);
  expect(spoken.map(({ text }) => text)).toEqual(['一']);

  const third = speak('三');
  await vi.advanceTimersByTimeAsync(0);
  spoken[0]?.onend?.();
  spoken[1]?.onend?.();
  expect(await third).toBe(true);
  expect(vi.getTimerCount()).toBe(0);
});

test('of two texts, one after the other, only the last is left to whoever speaks without a voice here', async () => {
  const [first, second] = ['一', '二'].map((text) => speakInBrowser(text, /^ko/, 1));
  expect([await first, await second]).toEqual([false, null]);
});
