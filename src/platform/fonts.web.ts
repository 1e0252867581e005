import '../assets/fonts/fonts.css';

/** What a browser has to draw until the font file has come, and for characters that it lacks. */
export const fontStack = (...families: string[]): string => [...families, 'sans-serif'].join(', ');
