import { readFileSync } from 'node:fs';
import { recognize } from '../../server/recognition/recognize';
import type { InkStroke } from '../../src/core/records/ink';
import { anyHaste, pick, type Random, seeded, writeByHand } from './hand';
import type { Script } from './samples';
import { SCRIPTS } from './scripts';

// measure SCRIPT LANGUAGE TRIES [WORDS.txt]: how well the server reads hurried writing, of words or of any characters.
const [name = '', language = '', tries = '300', file] = process.argv.slice(2);
const script = SCRIPTS[name]?.();
if (!script) throw new Error(`Scripts: ${Object.keys(SCRIPTS)}`);
const words = file ? readFileSync(file, 'utf8').split('\n') : script.chars;
const random = seeded(4242);

/** Characters side by side, closer together or farther apart from word to word. */
function writeWord({ glyph, split }: Script, text: string, random: Random): InkStroke[] {
  const haste = anyHaste(random);
  const size = 40 + random() * 60;
  const apart = 0.08 + random() * 0.3;
  let x = 0;
  return (split?.(text) ?? [...text]).flatMap((char) => {
    const ink = writeByHand(glyph(char, random), size * (0.85 + random() * 0.3), haste, random);
    const dy = size * 0.1 * (random() - 0.5);
    const placed = ink.map(([xs, ys]): InkStroke => [xs.map((at) => at + x), ys.map((at) => at + dy)]);
    x = Math.max(...placed.flatMap(([xs]) => xs)) + size * apart * (0.7 + random() * 0.6);
    return placed;
  });
}

const found = new Map<
  number,
  { tries: number; first: number; among: number; unsure: number; time: number }
>();
const missed: string[] = [];
for (let i = 0; i < Number(tries); i++) {
  const text = pick(words, random);
  const ink = writeWord(script, text, random);
  const start = performance.now();
  const results = recognize(ink, language);
  const time = performance.now() - start;
  const length = [...text].length;
  const row = found.get(length) ?? { tries: 0, first: 0, among: 0, unsure: 0, time: 0 };
  row.tries += 1;
  row.time += time;
  if (results[0] === text) row.first += 1;
  if (results.includes(text)) row.among += 1;
  else missed.push(`${text} → ${results.slice(0, 4).join(' ') || '–'}`);
  if (results.length === 0) row.unsure += 1;
  found.set(length, row);
}
for (const [length, { tries, first, among, unsure, time }] of [...found].sort(([a], [b]) => a - b)) {
  const share = (count: number) => `${((100 * count) / tries).toFixed(1)} %`;
  console.log(
    `${length} characters (${tries}): first ${share(first)}, among the results ${share(among)}, unsure ${share(unsure)}, ${(time / tries).toFixed(1)} ms`,
  );
}
console.log(missed.slice(0, 40).join('\n'));
