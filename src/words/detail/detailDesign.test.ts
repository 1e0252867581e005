import { expect, test } from 'vitest';
import { koreanFocusStem, splitGlyphHint } from './detailDesign';

test.each([
  ['공부하다', '공부'],
  ['먹다', '먹'],
  ['하다', '하'],
  ['다', '다'],
  ['좋아하다 (좋아해요)', '좋아'],
  ['전화(를) 하다', '하'],
  ['안녕하세요', '안녕하세요'],
  ['공부（工夫）', '공부（工夫）'],
  [' ', null],
  [undefined, null],
])('%s has the stem %s', (text, stem) => {
  expect(koreanFocusStem(text)).toBe(stem);
});

test('a glyph hint needs a letter, a likeness and a note', () => {
  expect(splitGlyphHint('ㅇ ≈ O：像圆圈\n很圆')).toEqual({ left: 'ㅇ', right: 'O', note: '像圆圈\n很圆' });
  expect(splitGlyphHint('ㅇ≈O:circle')).toEqual({ left: 'ㅇ', right: 'O', note: 'circle' });
  expect(['ㅇ ≈ O', 'ㅇ ≈ O：', '', undefined].map(splitGlyphHint)).toEqual([null, null, null, null]);
});
