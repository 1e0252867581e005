import type { InkStroke } from '../../src/core/records/ink';
import type { Reader } from './guess';
import { hangulReader } from './hangul';
import { readLine } from './line';

const READERS: Record<string, () => Reader> = { ko: hangulReader, kr: hangulReader };
const loaded = new Map<() => Reader, Reader>();

function readerOf(language: string): Reader | null {
  const load = READERS[language.toLowerCase().replace('-', '_')];
  if (!load) return null;
  const reader = loaded.get(load) ?? load();
  loaded.set(load, reader);
  return reader;
}

/**
 * What was written, likeliest first: one character or several from left to right. Nothing when the ink could be
 * anything. It sees the ink and the language only, never the word that the learner was asked for.
 */
export function recognize(trace: InkStroke[], language: string): string[] {
  const strokes = trace.filter(([xs]) => xs.length > 0);
  const read = readerOf(language);
  return read && strokes.length > 0 ? readLine(strokes, read) : [];
}
