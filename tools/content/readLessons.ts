import { join } from 'node:path';
import { DATA, readFolder } from './files';
import { drawnBy, line } from './readBook';

const SAMPLE_SIZE = 400;

/** Each sentence, word, question and note by itself, as somebody judges it. */
function pieces(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [];
  const whole = line(value);
  if (whole !== undefined && !Array.isArray(value)) return [whole];
  return Object.values(value).flatMap(pieces);
}

/** What stands in the lessons of a folder like "fr/scenario/life". With a word for the draw: a sample to count errors in. */
export function printLessons(folder: string, draw?: string): void {
  const all = [...readFolder(join(DATA, folder), () => {})].flatMap(([place, file]) =>
    pieces(file).map((piece) => `${place}  ${piece}`),
  );
  console.log((draw ? drawnBy(draw, all, (text) => text).slice(0, SAMPLE_SIZE) : all).join('\n'));
}
