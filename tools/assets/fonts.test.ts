import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import coverage from '../../src/assets/fonts/coverage.json';
import { ASSET_FONT_FAMILIES } from '../../src/ui/theme/bundledFonts';
import { characterRanges } from './characterRanges.mjs';
import { woff2Characters } from './woff2Characters.mjs';

const FONTS = new URL('../../src/assets/fonts/', import.meta.url);
const characters = (family: string) =>
  characterRanges(woff2Characters(readFileSync(new URL(`${family}.woff2`, FONTS))));

test('the coverage table lists exactly what the font files draw', () => {
  expect(characters('NotoSansSC-Bold')).toEqual(coverage.sc);
  expect(characters('NotoSansKR-Black')).toEqual(coverage.kr);
  expect(characters(coverage.extraFamily)).toEqual(coverage.extra);
});

test('every shipped family is registered in the browser', () => {
  const css = readFileSync(new URL('fonts.css', FONTS), 'utf8');
  const registered = [...css.matchAll(/font-family: "(\w+-\w+)(?:-\w+)?"/g)].map(([, family]) => family);
  expect(new Set(registered)).toEqual(ASSET_FONT_FAMILIES);
});
