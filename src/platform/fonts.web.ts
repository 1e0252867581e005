import '../assets/fonts/fonts.css';
import '../assets/fonts/hangul.css';

/** The interface's own file of a weight. */
const chinese = (family: string) =>
  `NotoSansSC-${family.match(/Black|Bold/) ? 'Bold' : family.endsWith('Medium') ? 'Medium' : 'Regular'}`;

/**
 * What a browser has to draw until the font file has come, and for characters that it lacks. The fonts of the learning
 * languages lack many Simplified ones: “動詞 + て” stands in one text with 动词.
 */
export const fontStack = (family: string): string =>
  [...new Set([family, chinese(family), 'sans-serif'])].join(', ');
