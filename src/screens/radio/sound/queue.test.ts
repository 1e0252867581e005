import { onlineManager } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { storage } from '../../../core/storage/storage';
import type { RadioClip, RadioWord } from '../../../platform/radioMedia';
import { prepareNativeRadio, type QueueRequest } from './queue';

const played = vi.hoisted(() => [] as RadioClip[]);
vi.mock('../../../platform/httpsClient', () => ({
  async sendHttps() {
    throw new TypeError('offline');
  },
}));
vi.mock('../../../platform/radioMedia', () => ({
  radioMedia: () => ({
    cached: async (url: string) => (url === 'remote' ? null : `file:${url}`),
    startQueue: async (queue: string) => void played.push(...JSON.parse(queue).clips),
  }),
}));

const lines = ['a', 'new', 'b', 'remote'];
const word = (term: string): RadioWord => ({ id: term, term, reading: '', meaning: '', source: 'today' });

async function play(mode: 'walkman' | 'radio', known: string[]): Promise<string[]> {
  storage.clear();
  played.length = 0;
  for (const text of known) storage.setItem(`radio-recording:ja:${mode === 'radio'}:${text}`, text);
  const episode = { lines: lines.map((text) => ({ text, translation: '' })) };
  const request = { mode, episode, words: lines.map(word), language: 'ja', position: 0, repeats: 1 };
  await prepareNativeRadio(request as unknown as QueueRequest, new AbortController().signal, () => {});
  return played.map(({ url = '' }) => url);
}

test('offline a tape plays the words whose sound was found before; a programme plays whole or not at all', async () => {
  expect(await play('walkman', ['a', 'b', 'remote'])).toEqual(['file:a', 'file:b', 'remote']);
  onlineManager.setOnline(false);
  expect(await play('walkman', ['a', 'b', 'remote'])).toEqual(['file:a', 'file:b']);
  // A browser names no copies: its player looks for them itself.
  expect(await play('walkman', ['remote'])).toEqual(['remote']);
  onlineManager.setOnline(true);
  await expect(play('walkman', [])).rejects.toThrow('录音暂时无法播放');
  await expect(play('radio', ['a', 'b', 'remote'])).rejects.toThrow('录音暂时无法播放');
  expect(await play('radio', lines)).toHaveLength(4);
});
