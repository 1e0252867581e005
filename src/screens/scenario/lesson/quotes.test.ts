import { expect, test } from 'vitest';
import { quotedParts } from './quotes';

test('only what is quoted from the lesson can be looked up', () => {
  const parts = quotedParts('“Avec ceci ?”是店员说的“还要吗”。', ['Elle demande : « Avec ceci ? »']);
  expect(parts.filter(({ isQuoted }) => isQuoted).map(({ text }) => text)).toEqual(['Avec ceci ?']);
  expect(parts.map(({ text }) => text).join('')).toBe('“Avec ceci ?”是店员说的“还要吗”。');
});
