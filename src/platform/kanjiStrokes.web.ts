import type { KanjiStrokeCatalog } from './kanjiStrokes';
import { penStroke } from './strokeNumbers';

type StrokeFile = Record<string, number[][]>;

const files = new Map<string, Promise<StrokeFile>>();

async function fetchFile(name: string): Promise<StrokeFile> {
  const reply = await fetch(`/strokes/${name}.json`);
  if (!reply.ok) throw new Error(`No strokes in ${name}: ${reply.status}`);
  return reply.json();
}

/** A file holds the characters whose codes begin alike. It is fetched once; a failure is forgotten. */
function fileOf(char: string): Promise<StrokeFile> {
  const name = (char.codePointAt(0) ?? 0).toString(16).slice(0, -2);
  const file = files.get(name) ?? fetchFile(name);
  files.set(name, file);
  file.catch(() => files.delete(name));
  return file;
}

const catalogue: KanjiStrokeCatalog = {
  getStrokes: async (char) => ((await fileOf(char))[char] ?? []).map(penStroke),
};

export const kanjiStrokeCatalog = (): KanjiStrokeCatalog | null => catalogue;
