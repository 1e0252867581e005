/** The host has registered the font files under their names. */
export const fontStack = (family: string, _learning?: string): string => family;

/** They are on the device. */
export function fetchFonts(): void {}
