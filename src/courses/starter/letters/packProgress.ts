import type { VocabPack } from './letterRecords';

/** Under it a word is marked as mastered, and comes back for review. */
export const packWordId = (packId: string, text: string): string => `${packId}:${text}`;

export function packProgress({ id, words }: VocabPack, done: ReadonlySet<string>) {
  const learned = words.filter(({ text }) => done.has(packWordId(id, text))).length;
  return { learned, percent: words.length > 0 ? Math.round((100 * learned) / words.length) : 0 };
}
