/*
 * Checks how text is cut into runs by font file, against the real coverage table, so new font
 * files can change these results.
 */
import { expect, test } from 'vitest';
import { splitKoreanFontRuns } from './fontRuns';

const runs = (text: string, family: string) =>
  splitKoreanFontRuns(text, family).map((run) => `${run.text}|${run.family}`);

// The Chinese file follows the weight of the Korean one, and Black falls to Bold. A space that the
// Korean file has stays in the Korean run.
test('a Korean text takes the Chinese files, and then the extra one, for what its own file lacks', () => {
  expect(runs('한국어 单词', 'NotoSansKR-Black')).toEqual([
    '한국어 |NotoSansKR-Black',
    '单词|NotoSansSC-Bold',
  ]);
  expect(runs('单词', 'NotoSansKR-Regular')).toEqual(['单词|NotoSansSC-Regular']);
  expect(runs('가们込나', 'NotoSansKR-Medium')).toEqual([
    '가|NotoSansKR-Medium',
    '们|NotoSansSC-Medium',
    '込|NorvaWordSCExtra-Regular',
    '나|NotoSansKR-Medium',
  ]);
});

test('a Chinese text never takes a Korean file', () => {
  expect(runs('你好한', 'NotoSansSC-Regular')).toEqual(['你好한|NotoSansSC-Regular']);
});

// A selector and a joiner are not looked up at all; they would otherwise break the run.
test('marks and joiners stay with the character before them', () => {
  expect(runs('们\u{e0100}\u200d가', 'NotoSansKR-Bold')).toEqual([
    '们\u{e0100}\u200d|NotoSansSC-Bold',
    '가|NotoSansKR-Bold',
  ]);
});

test('other families are left whole, and an empty text has no runs', () => {
  expect(runs('한国', 'SpaceGrotesk-Bold')).toEqual(['한国|SpaceGrotesk-Bold']);
  expect(runs('', 'NotoSansKR-Bold')).toEqual([]);
});
