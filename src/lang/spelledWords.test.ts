import { expect, test } from 'vitest';
import { readingParts } from './spelledWords';

const row = (token: string, reading?: string) => ({ token, reading });

test.each([
  ['[추카해요]', [row('축하해요')], ['추카해요=축하해요']],
  ['[한궁 노래]', [row('한국'), row('노래')], ['한궁=한국', '노래=노래']],
  ['[오단]', [row('옷'), row('안')], []],
  ['/əv ə/', [row('a', 'ə'), row('of', 'əv')], ['əv=of', 'ə=a']],
  ['/kɑː(r) ɪz/', [row('car', 'kɑː(r)'), row('is', 'ɪz')], ['kɑː(r)=car', 'ɪz=is']],
  ['みずをの＼む', [row('水を', 'みず'), row('飲む', 'のむ')], ['みず=水を', 'の＼む=飲む']],
  ['mâi mâi', [row('ไม่', 'mâi'), row('ไหม้', 'mâi')], ['mâi=ไม่', 'mâi=ไหม้']],
  ['bpai kráp kɔ̀ɔp-kun kráp', [row('ครับ', 'kráp')], ['kráp=ครับ', 'kráp=ครับ']],
])('%s leads to the words that it spells', (reading, rows, expected) => {
  const parts = readingParts(reading, rows);
  expect(parts.flatMap(({ text, word }) => (word ? `${text}=${word}` : []))).toEqual(expected);
  expect(parts.map(({ text }) => text).join('')).toBe(reading);
});
