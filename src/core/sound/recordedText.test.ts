import { beforeEach, expect, test, vi } from 'vitest';

const played: string[] = [];
const device = vi.hoisted(() => ({ muted: false }));

vi.mock('../../data/guest-study-audio/clips', () => ({
  clips: {
    ja: { 'はい。': '' },
    en: { 'Hi, Anna!': '/hi-anna.mp3', no: '/no.mp3' },
  },
}));
vi.mock('./audio', () => ({
  tryPlayAudioRaw: async (address: string) => !device.muted && played.push(address) > 0,
  tryPlayAudioUrl: async (address: string) => played.push(address) > 0,
  speakKorean: async (text: string) => played.push(`Korean voice: ${text}`) > 0,
}));
vi.mock('./recordedSpeech', async (original) => ({
  ...(await original<object>()),
  resolveRecordedAudioURL: async (text: string) => `catalogue: ${text}`,
}));

const { playGuestStudySentence, playRecordedText } = await import('./recordedText');

beforeEach(() => {
  played.length = 0;
  device.muted = false;
  vi.stubGlobal('fetch', () => Promise.reject(new Error('offline')));
});

test.each([
  ['Hi, Anna!', '/hi-anna.mp3'],
  [' Hi,\u00a0\n Anna!\t', '/hi-anna.mp3'],
  ['hi, anna!', undefined],
  ['Hi, Anna', undefined],
  ['はい。', undefined],
  ['constructor', undefined],
  ['  ', undefined],
  [undefined, undefined],
])('the built-in clip of %j is %s', async (text, clip) => {
  expect(await playGuestStudySentence(text)).toBe(clip !== undefined);
  expect(played).toEqual(clip ? [clip] : []);
});

test.each([
  ['no', 'en-US', '/no.mp3'],
  ['Hi,  Anna!', 'en', '/hi-anna.mp3'],
  ['no', 'es', 'catalogue: no'],
  ['はい。', 'ja', 'catalogue: はい。'],
  ['no', 'ko', 'Korean voice: no'],
])('%j in %s is heard from %s', async (text, language, source) => {
  expect(await playRecordedText(text, language)).toBe(true);
  expect(played).toEqual([source]);
});

test('a clip that does not start leaves the text to the catalogue', async () => {
  device.muted = true;
  expect(await playGuestStudySentence('no')).toBe(false);
  expect(await playRecordedText('no', 'en')).toBe(true);
  expect(played).toEqual(['catalogue: no']);
});
