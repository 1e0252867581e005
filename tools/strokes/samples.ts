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
}

const size = (random: Random) => 30 + random() * 170;

const right = (strokes: InkStroke[]) => Math.max(...strokes.flatMap(([xs]) => xs));
const moved = (strokes: InkStroke[], dx: number, dy: number): InkStroke[] =>
  strokes.map(([xs, ys]) => [xs.map((x) => x + dx), ys.map((y) => y + dy)]);

/** What is no character: two of them, one and a half, a piece of one, or a scribble. */
function nonsense({ chars, glyph }: Script, random: Random): InkStroke[] {
  const kind = random();
  const height = size(random);
  const write = () => writeByHand(glyph(pick(chars, random), random), height, anyHaste(random), random);
  const first = write();
  if (kind < 0.75) {
    const second = write();
    const cut =
      second.length > 1 && kind < 0.35 ? 1 + Math.floor(random() * (second.length - 1)) : second.length;
    const beside = right(first) + height * (0.02 + random() * 0.35);
    const cutFirst =
      kind > 0.25 && kind < 0.5 && first.length > 2 ? first.slice(-Math.ceil(first.length / 2)) : first;
    return [...cutFirst, ...moved(second.slice(0, cut), beside, height * (random() - 0.5) * 0.2)];
  }
  const turns = 4 + Math.floor(random() * 14);
  const xs = Array.from({ length: turns }, () => Math.round(random() * height));
  const ys = Array.from({ length: turns }, () => Math.round(random() * height));
  return [[xs, ys]];
}

export function writeSamples(
  script: Script,
  count: number,
  seed: number,
  file: string,
  nonsenseShare = 0.08,
): void {
  const random = seeded(seed);
  const bytes = SHAPE_SIZE + 2 * script.heads.length;
  const out = Buffer.alloc(count * bytes);
  for (let i = 0; i < count; i++) {
    let label = script.heads.map(() => 0);
    let ink: InkStroke[];
    if (random() < nonsenseShare) ink = nonsense(script, random);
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
