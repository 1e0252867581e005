import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { fakeServer } from '../endpoints/fakeServer';
import { useLearner } from '../learner';
import { useSpeakWord } from './useSpeakWord';

const CURRENT = '/clip-edge-zh-hk-hiumaan-v1.mp3';
const heard: string[] = [];
let language = '';
let arrive = () => {};
const slowClip = new Promise<void>((resolve) => (arrive = resolve));

vi.mock('../learningLanguage', () => ({ getLearningLanguage: () => language }));
vi.mock('../sound/audio', () => ({
  speakKorean: async (text = '') => heard.push(`voice ${text}`) > 0,
  async tryPlayAudioUrl(url: string, _speed?: number, signal?: AbortSignal) {
    if (url === '/slow.mp3') await slowClip;
    return !signal?.aborted && url !== '/broken.mp3' && heard.push(url) > 0;
  },
}));
vi.mock('../sound/recordedText', () => ({
  playRecordedText: async (text: string) => heard.push(`${language} ${text}`) > 0,
}));

test.each([
  { of: 'kr', url: '/a.mp3', text: '사과', hears: 'voice 사과', asks: [] },
  { of: 'kr', url: '/a.mp3', text: ' ', hears: 'voice 배', asks: ['/api/classroom/audio/word'] },
  { of: 'en', url: '/a.mp3', text: 'apple', hears: '/a.mp3', asks: [] },
  { of: 'en', url: '/broken.mp3', guest: true, hears: CURRENT, asks: ['/api/public/words/audio/w'] },
  { of: 'yue', url: '/older-voice.mp3', hears: CURRENT, asks: ['/api/classroom/audio/word'] },
  { of: 'yue', url: CURRENT, hears: CURRENT, asks: [] },
  { of: 'ja', text: 'はい', clip: '/broken.mp3', hears: 'ja はい', asks: ['/api/classroom/audio/word'] },
])('$of: $url is heard as $hears', async ({ of, url, text, clip = CURRENT, guest = false, hears, asks }) => {
  language = of;
  heard.length = 0;
  useLearner.setState({ status: guest ? 'guest' : 'authenticated' });
  const requests = fakeServer(() => ({ word: '배', audioUrl: clip }));
  const { result } = renderHook(useSpeakWord);
  expect(await result.current('w', url, text)).toBe(true);
  expect(heard).toEqual([hears]);
  expect(requests.map(({ path }) => path)).toEqual(asks);
});

test('a clip that arrives after the next word was asked for is not heard any more', async () => {
  language = 'en';
  heard.length = 0;
  const { result } = renderHook(useSpeakWord);
  const first = result.current('a', '/slow.mp3', 'apple');
  await result.current('b', '/b.mp3', 'bread');
  arrive();
  // Nor does whoever asked for it look for another voice.
  expect(await first).toBe(true);
  expect(heard).toEqual(['/b.mp3']);
});
