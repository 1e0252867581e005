import { writeFileSync } from 'node:fs';
import { SHAPE_SIZE, shapeOf } from '../../server/recognition/shape';
import type { InkStroke } from '../../src/core/records/ink';
import { anyHaste, type Glyph, pick, type Random, seeded, writeByHand } from './hand';

export interface Script {
  /** The number of answers of each head. */
  heads: number[];
  /** What the answers of the only head stand for, from answer 1 on. */
  answers?: string[];
  chars: string[];
  label(char: string): number[];
  glyph(char: string, random: Random): Glyph;
  /** Its characters are put together from letters that also stand alone, so a piece of one may be a letter. */
  composed?: boolean;
  /** What is written in one go, where that is not a character. */
  split?(text: string): string[];
}

const NONSENSE = 0.15;
const size = (random: Random) => 30 + random() * 170;

const right = (strokes: InkStroke[]) => Math.max(...strokes.flatMap(([xs]) => xs));
const moved = (strokes: InkStroke[], dx: number, dy: number): InkStroke[] =>
  strokes.map(([xs, ys]) => [xs.map((x) => x + dx), ys.map((y) => y + dy)]);

/** A part of the ink, as it is left when a word was cut in the wrong place. */
function torn(strokes: InkStroke[], random: Random): InkStroke[] {
  const left = Math.min(...strokes.flatMap(([xs]) => xs));
  const cut = left + (right(strokes) - left) * (0.3 + random() * 0.4);
  const keepsLeft = random() < 0.5;
  return strokes.flatMap(([xs, ys]): InkStroke[] => {
    const kept = [...xs.keys()].filter((i) => (xs[i] as number) < cut === keepsLeft);
    return kept.length > 1 ? [[kept.map((i) => xs[i] as number), kept.map((i) => ys[i] as number)]] : [];
  });
}

function scribble(height: number, random: Random): InkStroke {
  const turns = Array.from({ length: 4 + Math.floor(random() * 14) }, () => random() * height);
  return [turns.map(Math.round), Array.from(turns, () => Math.round(random() * height))];
}

/** What is no character: two of them, one and a half, a piece of one, or a scribble. */
function nonsense({ chars, glyph, composed }: Script, random: Random): InkStroke[] {
  const kind = random();
  const height = size(random);
  const write = () => writeByHand(glyph(pick(chars, random), random), height, anyHaste(random), random);
  if (kind < 0.15) return [scribble(height, random)];
  const first = write();
  if (kind < 0.4 && !composed) {
    const piece = torn(first, random);
    return piece.length > 0 ? piece : [scribble(height, random)];
  }
  const beside = right(first) + height * (random() * 0.35 - 0.03);
  const second = moved(write(), beside, height * (random() - 0.5) * 0.2);
  if (kind < 0.6) return [...first, ...torn(second, random)];
  return kind < 0.75 ? [...torn(first, random), ...second] : [...first, ...second];
}

export function writeSamples(script: Script, count: number, seed: number, file: string): void {
  const random = seeded(seed);
  const bytes = SHAPE_SIZE + 2 * script.heads.length;
  const out = Buffer.alloc(count * bytes);
  for (let i = 0; i < count; i++) {
    let label = script.heads.map(() => 0);
    let ink: InkStroke[];
    if (random() < NONSENSE) ink = nonsense(script, random);
    else {
      const char = pick(script.chars, random);
      label = script.label(char);
      ink = writeByHand(script.glyph(char, random), size(random), anyHaste(random), random);
    }
    const shape = shapeOf(ink);
    const at = i * bytes;
    for (let k = 0; k < SHAPE_SIZE; k++) out[at + k] = Math.round((shape[k] as number) * 127.5);
    for (const [k, answer] of label.entries()) out.writeUInt16LE(answer, at + SHAPE_SIZE + 2 * k);
  }
  writeFileSync(file, out);
}
