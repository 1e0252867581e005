import { expect, it } from 'vitest';
import { type HangulPlaybackRole, hangulJamoPlaybackKeys } from './hangulKeys';

it.each<[HangulPlaybackRole, string, string[]]>([
  ['letter', ' ㅏ ', ['ㅏ', '아']],
  ['letter', '악', ['악']],
  ['letter', 'ㄳ', ['ㄳ']],
  ['lesson', 'ㄱ', ['ㄱ', '가']],
  ['lesson', 'ㅆ', ['싸', 'ㅆ']],
  ['initial', 'ㅇ', ['ㅇ', '아']],
  ['initial', 'ㅏ', ['ㅏ']],
  ['vowel', 'ㅘ', ['ㅘ', '와']],
  ['final', 'ㄱ', ['악', 'ㄱ']],
  ['final', 'ㄳ', ['앇', 'ㄳ']],
  ['final', 'ㄸ', ['따', 'ㄸ']],
  ['final', '—', []],
])('as %s %s is heard in %j', (role, glyph, keys) => {
  expect(hangulJamoPlaybackKeys(glyph, role)).toEqual(keys);
});
