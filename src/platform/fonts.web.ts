import '../assets/fonts/fonts.css';
import '../assets/fonts/hangul.css';

/**
 * What a browser has to draw until the font file has come, and for characters that it lacks. The Hong Kong font lacks
 * some of the Simplified ones, which the interface's own font has.
 */
export const fontStack = (family: string): string =>
  [family, family.startsWith('NotoSansHK') && family.replace('HK', 'SC'), 'sans-serif']
    .filter(Boolean)
    .join(', ');
