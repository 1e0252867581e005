import { expect, test } from 'vitest';
import { readingBeside } from './readingBeside';

test.each([
  [{ word: 'はい', reading: 'はい', romajiReading: 'hai' }, 'hai'],
  [{ word: '先生', reading: 'せんせい', romajiReading: 'sensei' }, 'せんせい'],
  [{ word: 'OK', reading: 'OK', romajiReading: 'OK' }, undefined],
])('beside %j stands %s', (word, reading) => {
  expect(readingBeside(word)).toBe(reading);
});
