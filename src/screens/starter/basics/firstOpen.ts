/** The first that is not mastered; the last one when all are. */
export function firstOpen(ids: readonly string[], done: ReadonlySet<string>): string | undefined {
  return ids.find((id) => !done.has(id)) ?? ids.at(-1);
}
