/** The height of a bar of silence. */
const LEAST = 0.12;

/** A made-up wave for a sound without measured levels, always the same for the same text. */
export function standardWave(text: string, length: number): number[] {
  let hash = 0;
  for (let at = 0; at < text.length; at++) hash = (hash * 31 + text.charCodeAt(at)) % 997;
  const seed = hash + 11;
  return Array.from({ length }, (_, i) => {
    const envelope = Math.sin((Math.PI * (i + 0.5)) / length) ** 0.7;
    const wobble = 0.45 * Math.abs(Math.sin(1.7 * i + 0.37 * seed) * Math.cos(0.6 * i + seed));
    return Math.max(LEAST, envelope * (0.55 + wobble));
  });
}

/** The levels of a take, spread over a number of bars. */
export function takeWave(levels: number[], length: number): number[] {
  return Array.from({ length }, (_, i) => {
    const from = Math.floor((i * levels.length) / length);
    const to = Math.max(from + 1, Math.floor(((i + 1) * levels.length) / length));
    const part = levels.slice(from, to);
    const mean = part.reduce((sum, level) => sum + level, 0) / Math.max(1, part.length);
    return Math.min(1, Math.max(LEAST, mean / 100));
  });
}

/** The newest levels; a take that has just begun grows in from the right. */
export const liveWave = (levels: number[], length: number): number[] => [
  ...Array(Math.max(0, length - levels.length)).fill(LEAST),
  ...levels.slice(-length).map((level) => Math.min(1, Math.max(LEAST, level / 100))),
];

/** With one decimal. */
export const toSeconds = (ms: number): string => (Math.round(ms / 100) / 10).toFixed(1);

export const formatSeconds = (ms: number): string => `${toSeconds(ms)}s`;
