const held = new Map<string, string>();

/** The same operations as `storage`, for one run of the process. @public */
export const sessionStorage = {
  getItem: (key: string): string | null => held.get(key) ?? null,
  setItem: (key: string, value: string): void => void held.set(key, value),
  removeItem: (key: string): void => void held.delete(key),
  clear: (): void => held.clear(),
};
