import { expect, test } from 'vitest';
import { selectRandomItems } from './selectRandomItems';

test('a choice that looks random is the same all day', () => {
  const letters = [...'abcdefghij'];
  const choose = (seed: string) => selectRandomItems(letters, 3, seed).join('');
  expect(['2026-01-02', '2026-01-03', ''].map(choose)).toEqual(['fid', 'bdf', 'jgc']);
  expect(selectRandomItems(letters, 10, 'x')).toBe(letters);
});
