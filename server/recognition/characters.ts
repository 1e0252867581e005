import type { InkStroke } from '../../src/core/records/ink';
import { type Guess, highest, type Placement, type Reader } from './guess';
import { ask, readNetwork, trustful } from './network';
import { shapeOf } from './shape';

interface Choice {
  /** The characters of the language, when the network knows those of others too. */
  only?: string;
  /** Other characters with the same shape, and how much less likely they are at this place. */
  alike?(char: string, placement: Placement, ink: InkStroke[]): [char: string, cost: number][];
}

/** Reads characters that are known as a whole. */
export function characterReader(name: string, { only, alike }: Choice = {}): Reader {
  const network = readNetwork(name);
  const foreign = only ? network.answers.map((char) => !only.includes(char)) : [];
  return (ink, placement) => {
    const [raw] = ask(network, shapeOf(ink)) as [Float32Array];
    const answers = trustful(raw);
    for (let i = 0; i < foreign.length; i++) if (foreign[i]) answers[i + 1] = Number.NEGATIVE_INFINITY;
    return highest(answers, 6).flatMap((answer): Guess[] => {
      const char = network.answers[answer - 1];
      const score = answers[answer] as number;
      if (!char || score < -12) return [];
      const others = alike?.(char, placement, ink) ?? [[char, 0]];
      return others.map(([text, cost]) => ({ text, score: score - cost }));
    });
  };
}
