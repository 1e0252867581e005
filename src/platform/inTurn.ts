const last = new Map<string, Promise<unknown>>();

/** Within this client, one task of a name after another. */
export function inTurn<T>(name: string, task: () => Promise<T>): Promise<T> {
  const next = (last.get(name) ?? Promise.resolve()).then(task);
  last.set(
    name,
    next.catch(() => {}),
  );
  return next;
}
