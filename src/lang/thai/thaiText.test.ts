import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { cutThai, cutThaiByHost } from './thaiText';

const host = vi.hoisted(() => ({
  segmentWords: undefined as ((text: string) => Promise<string[]>) | undefined,
}));
vi.mock('../../platform/thaiShaping', () => ({ thaiTextShaping: () => host }));

/** Phones have no segmenter of their own. */
beforeEach(() => void vi.stubGlobal('Intl', {}));
afterEach(() => {
  vi.unstubAllGlobals();
  host.segmentWords = undefined;
});

const shown = (pieces: ReturnType<typeof cutThai> | null) =>
  pieces?.map(({ kind, value }) => (kind === 'token' ? `[${value}]` : value)).join('');

const WORDS = `ไป มา หมอ บอก นอน เรียน ที่ วัน ชาย ได้ มาก กว่า ว่า หมอบ โรง โรงพยาบาล พยาบาล ทุเรียน วันที่ วันศุกร์ ๆ
  กิน กินข้าว ต้ม ข้าวต้ม น้ำ`.split(/\s+/);

test.each<[text: string, pieces: string, terms?: string[]]>([
  ['หมอบอกว่าต้องนอนโรงพยาบาล', '[หมอ][บอก][ว่า][ต้อง][นอน][โรงพยาบาล]'],
  ['มากกว่าทุเรียน', '[มาก][กว่า][ทุเรียน]'],
  ['ไปวันศุกร์ได้', '[ไป][วันศุกร์][ได้]'],
  ['วันจันทร์ มากๆ 100บาท', '[วัน][จันทร์] [มาก][ๆ] 100[บาท]'],
  ['ไปกินข้าวต้ม', '[ไป][กิน][ข้าวต้ม]'],
  ['ได้มากกก ไปมากกว่า', '[ได้][มาก]กก [ไป][มากกว่า]', ['มากกว่า']],
  ['กินน้ํา', '[กิน][น้ำ]'],
  ['ไปวันที่ชายมา', '[ไป][วัน][ที่][ชาย][มา]', ['วัน', 'ที่']],
])('as few known words as possible, the terms of the page first: %s', (text, pieces, terms = []) => {
  expect(shown(cutThai(text, terms, WORDS))).toBe(pieces);
});

test('what the page does not know is cut by the host, or else by the word list', async () => {
  const words = (segmentWords: typeof host.segmentWords) => {
    host.segmentWords = segmentWords;
    return cutThaiByHost('ไปหาสมชาย!', [], WORDS).then(shown);
  };
  expect(await words(async () => ['ไป', 'หา', 'สมชาย'])).toBe('[ไป][หา][สมชาย]!');
  expect(await words(async () => [])).toBe('[ไปหา][สมชาย]!');
  expect(await words(undefined)).toBe('[ไปหา][สมชาย]!');
  expect(await words(() => Promise.reject(new Error('busy')))).toBe('[ไปหา][สมชาย]!');
});

test('a word that the host does not know keeps its last letter', async () => {
  host.segmentWords = async () => ['ได้', 'เอ็', 'มมาก'];
  expect(shown(await cutThaiByHost('ได้เอ็มมาก', [], WORDS))).toBe('[ได้][เอ็ม][มาก]');
});
