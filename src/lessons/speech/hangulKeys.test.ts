import { expect, it } from 'vitest';
import { writeSyllable } from '../../lang/korean/hangulSyllables';
import {
  HANGUL_LETTER_GLYPHS,
  type HangulPlaybackRole,
  hangulJamoPlaybackKeys,
  isBundledHangulStarterAsset,
  resolveStarterAudioAsset,
  STARTER_AUDIO_TARGET_COUNT,
} from './hangulKeys';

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

it('counts the letters and syllables that have a clip', () => {
  const first = writeSyllable({ initial: 0, vowel: 0, final: 0 }).charCodeAt(0);
  const syllables = Array.from({ length: 11172 }, (_, i) => String.fromCharCode(first + i));
  const spoken = [...HANGUL_LETTER_GLYPHS, ...syllables].filter(resolveStarterAudioAsset);
  expect(spoken).toHaveLength(STARTER_AUDIO_TARGET_COUNT);
});

it.each([
  ['starter_audio/letter_ac00.mp3', true],
  ['starter_audio/voice_가_female.mp3', true],
  ['syllable_가.mp3', true],
  ['sound_k.mp3', true],
  ['starter_audio/000000000000ac01.mp3', false],
  ['letter_/000000000000ac01.mp3', false],
  [null, false],
])('whether %s may stand for a letter: %s', (path, mayStand) => {
  expect(isBundledHangulStarterAsset(path)).toBe(mayStand);
});
