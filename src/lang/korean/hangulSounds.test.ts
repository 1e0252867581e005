import { expect, it } from 'vitest';
import { hangulClip, syllableOfClip } from './hangulSounds';

const ALL = Array.from({ length: 11_172 }, (_, i) => String.fromCharCode(0xac00 + i));

it('speaks all syllables but those of ㅆ with as many clips as there are sounds', () => {
  const clips = new Set(ALL.map(hangulClip));
  expect(ALL.filter((syllable) => !hangulClip(syllable))).toHaveLength(21 * 28);
  expect(clips.size - 1).toBe(18 * 21 * 8);
  for (const clip of clips) if (clip) expect(hangulClip(syllableOfClip(clip) ?? '')).toBe(clip);
});

it.each([
  ['ㄱ', '가'],
  ['ㅘ', '와'],
  ['값', '갑'],
  ['여덟'.slice(-1), '덜'],
  ['앇', '악'],
])('speaks %s with the clip of %s', (text, syllable) => {
  expect(hangulClip(text)).toBe(hangulClip(syllable));
});

it('names no clip for a word, and knows no other names', () => {
  expect(hangulClip('나무')).toBeNull();
  for (const name of ['letter_0041.mp3', 'letter_ac01.mp3', '../../ac00.mp3']) {
    expect(syllableOfClip(name)).toBeNull();
  }
});
