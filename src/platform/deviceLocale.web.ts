/** The language in which somebody wants to read pages: the browser's own menus may speak another one. */
export const deviceLocale = (): string => globalThis.navigator?.language ?? '';
