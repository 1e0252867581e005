import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PRODUCTION_MEDIA_ORIGIN } from '../../../core/api/apiConfig';
import type { AppVariant } from '../../../core/edition';
import { fakeServer } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import type { ClassroomWord } from '../../../core/records/word';
import { speakKorean, stopAudio } from '../../../core/sound/audio';
import { setMicrophoneActive } from '../../../core/sound/microphone';
import type { PlayerProgress } from '../../../platform/audioPlayer';
import { playDetailAudio } from '../../../words/detail/playDetailAudio';
import { useStudyAudio } from './useStudyAudio';

/** A device on which a sound lasts until the test ends it. `heard` names each one that has begun. */
const device = vi.hoisted(() => ({
  edition: 'english' as AppVariant,
  heard: [] as string[],
  isPlaying: false,
  progress: null as null | ((at: PlayerProgress) => void),
  end: null as null | (() => void),
  /** Resolves the speech that is under way. */
  fallSilent: (_isSpoken: boolean) => {},
}));
function speak(text: string) {
  device.heard.push(text);
  return new Promise<boolean>((resolve) => {
    device.fallSilent = resolve;
  });
}
const stop = () => device.fallSilent(false);

vi.mock('../../../core/edition', async (load) => {
  const edition = await load<typeof import('../../../core/edition')>();
  return { ...edition, getAppConfig: () => edition.APP_CONFIGS[device.edition] };
});
vi.mock('../../../platform/audioPlayer', () => ({
  audioPlayer: {
    async start(uri: string) {
      if (uri.includes('broken')) throw new Error('It does not load');
      device.isPlaying = true;
      device.heard.push(uri.split('/').at(-1) ?? '');
    },
    async stop() {
      device.isPlaying = false;
    },
    setProgressInterval() {},
    setProgressListener: (listener: typeof device.progress) => {
      device.progress = listener;
      setTimeout(() => device.isPlaying && listener?.({ position: 60, duration: 900 }), 60);
    },
    setEndListener: (listener: typeof device.end) => {
      device.end = listener;
    },
  },
}));
vi.mock('../../../platform/koreanVoice', () => ({ koreanVoice: () => ({ speak, stop }) }));
vi.mock('../../../platform/deviceVoice', () => ({ deviceVoice: () => ({ speak, stop }) }));
// As on a phone, whose host plays what lies in the package and does not tell when it ends.
vi.mock('../../../platform/builtInFiles', () => ({
  builtInAddress: (file: string) => file.replace(/.*\/|\.mp3.*/g, ''),
  keepBuiltInFiles: async () => {},
}));
vi.mock('../../../platform/starterAudio', () => ({
  starterAudio: () => ({ playRawResource: async (name: string) => device.heard.push(name) > 0 }),
}));
vi.mock('../../../platform/httpsClient', () => ({ sendHttps: () => Promise.reject(new Error('offline')) }));

const clip = (name: string) => `${PRODUCTION_MEDIA_ORIGIN}/${name}`;
const word = (text: string, audioUrl?: string): ClassroomWord => {
  const examples = [{ jp: 'An example.', cn: '', audioUrl: clip('example') }];
  return {
    id: text,
    word: text,
    translation: '',
    audioUrl,
    classes: [{ translation: '', examples, grammarPatterns: [], confusionPoints: [] }],
  };
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const wait = async (ms: number) => {
  await vi.advanceTimersByTimeAsync(ms);
  await vi.dynamicImportSettled();
  await vi.advanceTimersByTimeAsync(0);
};
/** The clip that plays is heard to its end. */
function endClip() {
  device.progress?.({ position: 900, duration: 900 });
  device.end?.();
}

/** The learner has written a word, and hears it. */
async function write(written: ClassroomWord) {
  const page = { userId: '', phase: 'learn', revealed: false, hasFocus: true } as const;
  const { result, rerender } = renderHook((shown: ClassroomWord) => useStudyAudio({ ...page, word: shown }), {
    wrapper,
    initialProps: written,
  });
  void result.current();
  await wait(200);
  return rerender;
}

beforeEach(() => {
  vi.useFakeTimers();
  useLearner.setState({ status: 'guest', user: null });
  fakeServer();
  device.edition = 'english';
  device.heard.length = 0;
});
afterEach(() => void vi.useRealTimers());

test('the example waits until its word was heard', async () => {
  await write(word('apple', clip('apple')));
  await wait(5000);
  expect(device.heard).toEqual(['apple']);
  endClip();
  await wait(400);
  expect(device.heard).toEqual(['apple', 'example']);
});

test.each<{ from: string; text: string; edition?: AppVariant; example?: string }>([
  { from: 'the voice of the device', text: 'zebra crossing' },
  { from: 'the Korean voice', text: '사과', edition: 'korean', example: 'An example.' },
])('so it does when $from speaks', async ({ text, edition = 'english', example = 'example' }) => {
  device.edition = edition;
  await write(word(text));
  await wait(5000);
  expect(device.heard).toEqual([text]);
  device.fallSilent(true);
  await wait(2000);
  expect(device.heard).toEqual([text, example]);
});

test('a built-in clip, of whose end the host tells nothing, gets the time that a word takes', async () => {
  await write(word('hi'));
  await wait(1400);
  expect(device.heard).toEqual([expect.stringMatching(/^en_/)]);
  await wait(600);
  expect(device.heard.slice(1)).toEqual(['example']);
});

const other = () => playDetailAudio('Another.', clip('other'));
test.each<{ what: string; edition?: AppVariant; ends?: boolean; does(): unknown; heard?: string[] }>([
  { what: 'presses another speaker meanwhile', does: other, heard: ['other'] },
  { what: 'presses another speaker after the word', ends: true, does: other, heard: ['other'] },
  {
    what: 'looks up a Korean word after this one',
    edition: 'korean',
    ends: true,
    does: () => speakKorean('배'),
    heard: ['배'],
  },
  {
    what: 'records the word',
    async does() {
      await stopAudio();
      setMicrophoneActive(true, 'recorder');
      await wait(1000);
      setMicrophoneActive(false, 'recorder');
    },
  },
])('no example follows when the learner $what', async ({ edition = 'english', ends, does, heard = [] }) => {
  device.edition = edition;
  await write(word('apple', clip('apple')));
  const end = () => (edition === 'korean' ? device.fallSilent(true) : endClip());
  if (ends) end();
  await wait(100);
  void does();
  await wait(1200);
  end();
  await wait(40_000);
  expect(device.heard).toEqual(['apple', ...heard]);
});

test('nor at the next word, nor after a word that nobody could hear', async () => {
  const showNext = await write(word('apple', clip('apple')));
  showNext(word('pear', clip('pear')));
  endClip();
  await wait(40_000);
  expect(device.heard).toEqual(['apple']);
  await write(word('zebra crossing', clip('broken')));
  device.fallSilent(false);
  await wait(40_000);
  expect(device.heard).toEqual(['apple', 'zebra crossing']);
});
