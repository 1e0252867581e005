import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterAll, expect, test, vi } from 'vitest';
import { resolveTrustedMediaURL } from '../../src/core/api/trustedUrls';
import { resolveRecordedAudioURL } from '../../src/core/sound/recordedSpeech';
import { recordingAddress, recordingKey } from '../../src/core/sound/recordingKey';
import { API_ORIGIN } from '../../src/platform/buildSettings';
import { fileOf, writeCatalogue } from './catalogue';

const folder = mkdtempSync(join(tmpdir(), 'recordings-'));
afterAll(() => rmSync(folder, { recursive: true }));

vi.mock('../../src/platform/httpsClient', () => ({
  sendHttps: async ({ url }: { url: string }) => {
    const file = fileOf(folder, url);
    return { status: existsSync(file) ? 200 : 404, text: async () => readFileSync(file, 'utf8') };
  },
}));

test('a phone finds what was spoken in the folder that the media server serves, and nothing half-written', async () => {
  const record = (text: string, ending = '') => {
    const file = fileOf(folder, recordingAddress('th', recordingKey('th', text)));
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file + ending, text);
  };
  record('สวัสดีครับ');
  record('ลาก่อน', '.part');
  writeCatalogue(folder, 'th');

  const address = await resolveRecordedAudioURL(' สวัสดีครับ', 'th-TH');
  expect(resolveTrustedMediaURL(API_ORIGIN, address)).toBe(address);
  expect(readFileSync(fileOf(folder, address ?? ''), 'utf8')).toBe('สวัสดีครับ');
  expect(await resolveRecordedAudioURL('ลาก่อน', 'th')).toBeNull();
});
