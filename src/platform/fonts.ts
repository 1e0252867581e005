/** The host has registered the font files under their names; the system finds what a file lacks. */
export const fontStack = (family: string, ..._next: string[]): string => family;
