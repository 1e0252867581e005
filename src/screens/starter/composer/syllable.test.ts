import { expect, it } from 'vitest';
import { composerTables } from '../../../courses/starter/letters/composerTables';
import { chosenJamo, FIRST_SYLLABLE, isEmpty, readingOf, syllableOf, withoutLast } from './syllable';

it.each([
  [{ initial: 0, vowel: 0, final: 0 }, '가', 'ga'],
  [{ initial: 3, vowel: 4, final: 11 }, '덟', 'deol'],
  [{ initial: 11, vowel: 0, final: 21 }, '앙', 'ang'],
  [{ initial: 18, vowel: 20, final: 27 }, '\ud7a3', 'hit'],
])('joins %j to %s', (parts, syllable, reading) => {
  expect(syllableOf(parts)).toBe(syllable);
  expect(readingOf(chosenJamo(parts, composerTables))).toBe(reading);
});

it('takes a syllable apart from its end', () => {
  const closed = { ...FIRST_SYLLABLE, final: 4 };
  const open = withoutLast(closed);
  expect(syllableOf(open)).toBe('가');
  const alone = withoutLast(open);
  expect([syllableOf(alone), alone.initial]).toEqual([null, 0]);
  expect(isEmpty(withoutLast(alone))).toBe(true);
});

it('has a place for each of the 28 finals', () => {
  const { cho, jung, jong, jongDouble } = composerTables;
  expect([cho.length, jung.length, jong.length, jongDouble.length]).toEqual([19, 21, 17, 11]);
  expect(new Set([...jong, ...jongDouble].map(({ i }) => i)).size).toBe(28);
});
