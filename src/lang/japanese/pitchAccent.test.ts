import { expect, test } from 'vitest';
import { displayMoras, isHighMora, japaneseMoras } from './pitchAccent';

test.each([
  ['きょう', 'きょ う'],
  ['がっ こう', 'が っ こ う'],
  ['コーヒー', 'コ ー ヒ ー'],
  ['ょ漢a', 'ょ 漢 a'],
])('%s has the beats %s', (reading, moras) => {
  expect(japaneseMoras(reading).join(' ')).toBe(moras);
});

test.each([
  [0, '_^^^'],
  [1, '^___'],
  [2, '_^__'],
  [4, '_^^^'],
])('accent %i over four beats: %s', (accent, line) => {
  expect([0, 1, 2, 3].map((i) => (isHighMora(i, accent) ? '^' : '_')).join('')).toBe(line);
});

test('a split of the server is drawn when it counts differently', () => {
  expect(displayMoras('きょう', { accent: [1], moras: ['き', 'ょ', 'う'] })).toEqual(['き', 'ょ', 'う']);
  expect(displayMoras('きょう', { accent: [1], moras: ['x', 'y'] })).toEqual(['きょ', 'う']);
});
