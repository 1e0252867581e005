/** Under it a word is marked as mastered, and comes back for review. The owner is its theme or its lesson. */
export const packWordId = (ownerId: string, text: string): string => `${ownerId}:${text}`;

export function packProgress(ids: readonly string[], done: ReadonlySet<string>) {
  const learned = ids.filter((id) => done.has(id)).length;
  return { learned, percent: ids.length > 0 ? Math.round((100 * learned) / ids.length) : 0 };
}
