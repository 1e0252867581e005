import { expect, test } from 'vitest';
import { latinBeside, readingBeside } from './readingBeside';

test.each([
  [{ word: 'はい', reading: 'はい', romajiReading: 'hai' }, 'hai'],
  [{ word: '先生', reading: 'せんせい', romajiReading: 'sensei' }, 'せんせい'],
  [{ word: 'OK', reading: 'OK', romajiReading: 'OK' }, undefined],
])('beside %j stands %s', (word, reading) => {
  expect(readingBeside(word)).toBe(reading);
});

test('kanji and kana words alike can be read in Latin letters', () => {
  const latin = (word: string, reading: string) => latinBeside({ word, reading, romajiReading: 'mizu' });
  expect([latin('水', 'みず'), latin('みず', 'みず'), latin('水', 'mizu')]).toEqual([
    'mizu',
    'mizu',
    undefined,
  ]);
});
