import { expect, test } from 'vitest';
import { latinBeside, soundText } from './readingBeside';

test.each([
  [{ word: 'はい', reading: 'はい', romajiReading: 'hai' }, 'hai'],
  [{ word: '先生', reading: 'せんせい', romajiReading: 'sensei' }, 'せんせい sensei'],
  [{ word: 'номер', reading: 'но́мер', romanization: 'nómer', romajiReading: 'но́мер' }, 'но́мер nómer'],
  [{ word: 'OK', reading: 'OK', romajiReading: 'OK' }, ''],
])('beside %j stands “%s”', (word, sound) => {
  expect(soundText(word)).toBe(sound);
});

test('kanji and kana words alike can be read in Latin letters', () => {
  const latin = (word: string, reading: string) => latinBeside({ word, reading, romajiReading: 'mizu' });
  expect([latin('水', 'みず'), latin('みず', 'みず'), latin('水', 'mizu')]).toEqual([
    'mizu',
    'mizu',
    undefined,
  ]);
});
