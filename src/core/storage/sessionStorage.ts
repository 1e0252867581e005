// No page uses this yet: what lasts longer than a run of the process stands in `storage.ts`.

const held = new Map<string, string>();

/** The same operations as `storage`, for one run of the process. */
export const sessionStorage = {
  getItem: (key: string): string | null => held.get(key) ?? null,
  setItem: (key: string, value: string): void => void held.set(key, value),
  removeItem: (key: string): void => void held.delete(key),
  clear: (): void => held.clear(),
};
