/** The host has registered the font files under their names. */
export const fontStack = (family: string, _learning?: string): string => family;

/** The weight lies in the file, so the kit must not add its own. */
export const fileWeight = (_family: string): '400' | '500' | '700' => '400';

/** They are on the device. */
export function fetchFonts(): void {}
