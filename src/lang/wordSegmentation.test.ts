import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { segmentJapaneseFallback } from './japanese/japaneseWords';
import { loadThaiLexicon, segmentThaiFallback } from './thai/thaiWords';
import { isUsefulWordSplit, segmentLookupWords } from './wordSegmentation';

beforeAll(loadThaiLexicon);
beforeEach(() => void vi.stubGlobal('Intl', {}));
afterEach(() => void vi.unstubAllGlobals());

test.each([
  ['これはペンです', 'これ は ペン です'],
  ['日本語を勉強します', '日本語 を 勉強 し ます'],
  ['ともだち', 'と も だち'],
  ['A、コーヒー１', 'コーヒー'],
])('without its words, Japanese is cut at particles: %s', (text, words) => {
  expect(segmentJapaneseFallback(text).join(' ')).toBe(words);
  expect(segmentLookupWords(text, 'JA')).toEqual(segmentJapaneseFallback(text));
});

test.each<[text: string, words: string, knownTerms?: string[]]>([
  ['ฉันไม่ไป', 'ฉัน ไม่ ไป'],
  ['ต้องการ', 'ต้องการ'],
  ['ฉันฅฅฅไป', 'ฉัน ฅฅฅ ไป'],
  ['ไม้ฅ x ไหม้', 'ไม้ ฅ ไหม้'],
  ['พรุ่งนี้ฝนจะหนัก', 'พรุ่งนี้ ฝน จะ หนัก'],
  ['อย่าไปคนเดียว', 'อย่า ไป คน เดียว'],
  ['ฉันฅฅฅฅไป', 'ฉัน ฅฅ ฅฅ ไป', ['ฅฅ', 'x']],
])('Thai takes the longest known word: %s', (text, words, knownTerms) => {
  expect(segmentThaiFallback(text, knownTerms).join(' ')).toBe(words);
});

test('a long run in one piece is no split', () => {
  expect(isUsefulWordSplit('ともだち', ['ともだち'], 'ja')).toBe(true);
  expect(isUsefulWordSplit('おともだち', ['おともだち'], 'ja')).toBe(false);
  expect(isUsefulWordSplit('ไป', [], 'th')).toBe(false);
  expect(segmentLookupWords('hello', 'en')).toBeNull();
});
