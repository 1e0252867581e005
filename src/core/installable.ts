/**
 * Stands in for an object that is put in place at start: its operations can be imported anywhere, and calling one
 * before the real object is there fails with the given message.
 */
export function installable<T extends object>(missing: string): [holder: T, install: (real: T) => void] {
  let installed: T | undefined;
  const holder = new Proxy({} as T, {
    get:
      (_, name) =>
      (...args: unknown[]) => {
        if (!installed) throw new Error(missing);
        return (installed as Record<PropertyKey, (...args: unknown[]) => unknown>)[name]?.(...args);
      },
  });
  const install = (real: T) => {
    installed = real;
  };
  return [holder, install];
}
