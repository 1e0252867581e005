import '../assets/fonts/fonts.css';
import '../assets/fonts/hangul.css';

/** What a browser has to draw until the font file has come, and for characters that it lacks. */
export const fontStack = (family: string): string => `${family}, sans-serif`;
