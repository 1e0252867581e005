import { readFileSync, writeFileSync } from 'node:fs';
import type { InkStroke } from '../../src/core/records/ink';
import { seeded } from './hand';
import { russian } from './russian';
import { russianStrangers } from './russianHands';
import { SCRIPTS } from './scripts';
import { writeWord } from './word';

/** With a number of strokes: a careful hand, which lifts the pen only where people do. */
const WORDS: [script: string, language: string, text: string, strokes?: number][] = [
  ['korean', 'ko', '가'],
  ['korean', 'ko', '나'],
  ['korean', 'ko', 'ㄱ'],
  ['korean', 'ko', '닭'],
  ['korean', 'ko', '안녕하세요'],
  ['japanese', 'ja', 'お母さん'],
  ['japanese', 'ja', 'がっこう'],
  ['japanese', 'ja', '学校'],
  ['japanese', 'ja', '二'],
  ['latin', 'en', 'Monday'],
  ['latin', 'en', 'six'],
  ['latin', 'de', 'Übung'],
  ['latin', 'es', 'mañana'],
  ['latin', 'fr', 'école'],
  ['latin', 'vi', 'đẹp'],
  ['russian', 'ru', 'хлеб'],
  ['thai', 'th', 'น้ำ'],
  ['thai', 'th', 'ที่นี่'],
  ['thai', 'th', 'ี'],
  ['chinese', 'zh_TW', '唔該'],
  ['chinese', 'zh_CN', '学习'],
  ['latin', 'fr', 's’il vous plaît'],
  ['latin', 'fr', 'dix-sept'],
  ['latin', 'en', 'don’t'],
  ['russian', 'ru', 'по-русски'],
  ['latin', 'de', 'für', 5],
  ['latin', 'vi', 'bạn', 4],
  // What a learner of each edition writes first.
  ['korean', 'ko', '안녕', 9],
  ['japanese', 'ja', 'はい', 5],
  ['latin', 'en', 'hi', 3],
  ['thai', 'th', 'ครับ', 6],
  ['latin', 'es', 'sí', 3],
  ['chinese', 'zh_TW', '係', 9],
  ['latin', 'fr', 'oui', 5],
  ['latin', 'de', 'ja', 4],
  ['russian', 'ru', 'да', 5],
  ['latin', 'vi', 'không', 8],
  ['russian', 'ru', 'её', 4],
  // In the hand of somebody from whom nothing was learned: letters that are printed otherwise, and ы in its two parts.
  ['stranger', 'ru', 'идти', 8],
  ['stranger', 'ru', 'сын', 8],
  ['stranger', 'ru', 'машина', 16],
  ['stranger', 'ru', 'мышь', 8],
];

/** Large enough for a mouse, whose way has few points. */
const SIZE = 50;

const random = seeded(20);
function write(script: string, text: string, amount: number): InkStroke[] {
  const glyphs =
    script === 'stranger' ? russian(russianStrangers().slice(1, 2), 1) : SCRIPTS[script]?.([], 0);
  return glyphs ? writeWord(glyphs, text, { amount, joins: 0.1 }, random, SIZE) : [];
}
const file = new URL('../../server/recognition/handwriting.fixture.json', import.meta.url);
/** Words that are there keep their ink. */
const known = JSON.parse(readFileSync(file, 'utf8')) as {
  language: string;
  text: string;
  ink: InkStroke[];
}[];
const lines = WORDS.map(([script, language, text, strokes]) => {
  const amount = strokes ? 0.2 : 0.6;
  let ink = known.find((word) => word.text === text)?.ink ?? write(script, text, amount);
  while (strokes && ink.length > strokes) ink = write(script, text, amount);
  return `  ${JSON.stringify({ language, text, ink })}`;
});
writeFileSync(file, `[\n${lines.join(',\n')}\n]\n`);
