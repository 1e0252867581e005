import { recognize } from '../../server/recognition/recognize';
import type { InkStroke } from '../../src/core/records/ink';
import { anyHaste, pick, type Random, seeded, writeByHand } from './hand';
import type { Script } from './samples';
import { SCRIPTS } from './scripts';

// measure SCRIPT LANGUAGE [WORDS.txt]: how well the server reads hurried writing.
const [name = '', language = '', file] = process.argv.slice(2);
const script = SCRIPTS[name]?.();
if (!script) throw new Error(`Scripts: ${Object.keys(SCRIPTS)}`);
const random = seeded(4242);

function writeWord({ glyph }: Script, text: string, random: Random): InkStroke[] {
  const haste = anyHaste(random);
  const size = 40 + random() * 60;
  let x = 0;
  return [...text].flatMap((char) => {
    const ink = writeByHand(glyph(char, random), size * (0.85 + random() * 0.3), haste, random);
    const placed = ink.map(
      ([xs, ys]): InkStroke => [xs.map((at) => at + x), ys.map((at) => at + (random() - 0.5) * 3)],
    );
    x = Math.max(...placed.flatMap(([xs]) => xs)) + size * (0.08 + random() * 0.35);
    return placed;
  });
}

const tries = 1500;
for (const length of [1, 2, 3, 4]) {
  let [first, among, none, time, slowest] = [0, 0, 0, 0, 0];
  for (let i = 0; i < tries; i++) {
    const text = Array.from({ length }, () => pick(script.chars, random)).join('');
    if (length > 1 && /[ㄱ-ㅣ]/.test(text)) continue;
    const ink = writeWord(script, text, random);
    const start = performance.now();
    const results = recognize(ink, language);
    const took = performance.now() - start;
    if (i > 20) [time, slowest] = [time + took, Math.max(slowest, took)];
    if (results[0] === text) first++;
    if (results.includes(text)) among++;
    if (results.length === 0) none++;
  }
  const share = (count: number) => `${((100 * count) / tries).toFixed(1)} %`;
  console.log(
    `${length} characters: first ${share(first)}, among the results ${share(among)}, unsure ${share(none)}, ${(time / tries).toFixed(1)} ms (at most ${slowest.toFixed(0)})`,
  );
}
