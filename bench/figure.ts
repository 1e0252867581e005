/** One figure that `npm run bench` prints. */
export interface Figure {
  name: string;
  limit: number;
  /** "×" for a ratio, else what is counted. */
  unit?: string;
  measure(): number | Promise<number>;
}

/** How many times longer ours takes than the plain way: the medians of rounds in which they take turns. */
export async function ratio(ours: () => unknown, plain: () => unknown, rounds = 41): Promise<number> {
  const times: [number[], number[]] = [[], []];
  for (let round = 0; round < rounds; round++) {
    for (const [side, work] of [ours, plain].entries()) {
      const start = performance.now();
      await work();
      times[side as 0 | 1].push(performance.now() - start);
    }
  }
  const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;
  return median(times[0]) / median(times[1]);
}
