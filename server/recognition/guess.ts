import type { InkStroke } from '../../src/core/records/ink';

export interface Guess {
  text: string;
  /** How likely it is, as a logarithm: 0 is certain. */
  score: number;
  /** Only valid when nothing else was written. */
  alone?: boolean;
}

/** A text that was read from ink. */
export interface Reading extends Guess {
  /** How well the text fits the ink, without regard to how usual it is. */
  fit: number;
}

/** Where a piece of ink stands in its line, in heights of the line. */
export interface Placement {
  top: number;
  height: number;
}

/** Reads the ink of one character. */
export type Reader = (ink: InkStroke[], placement: Placement) => Guess[];

/** The best guesses, each text once. */
export function likeliest<Any extends Guess>(guesses: Any[], count: number): Any[] {
  const texts = new Set<string>();
  const best: Any[] = [];
  for (const guess of guesses.sort((a, b) => b.score - a.score)) {
    if (best.length === count) break;
    if (texts.has(guess.text)) continue;
    texts.add(guess.text);
    best.push(guess);
  }
  return best;
}

/** The places of the highest values, best first. */
export function highest(values: Float32Array, count: number): number[] {
  const best: number[] = [];
  for (let i = 0; i < values.length; i++) {
    const value = values[i] as number;
    if (best.length === count && value <= (values[best[count - 1] as number] as number)) continue;
    let at = best.length;
    while (at > 0 && value > (values[best[at - 1] as number] as number)) at--;
    best.splice(at, 0, i);
    best.length = Math.min(best.length, count);
  }
  return best;
}
