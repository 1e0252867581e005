import '../assets/fonts/fonts.css';
import '../assets/fonts/hangul.css';
import '../assets/fonts/borrowed.css';

/**
 * What a browser has to draw until the font file has come, and for characters that it lacks. The fonts of the learning
 * languages lack many Simplified ones: “動詞 + て” stands in one text with 动词. The interface's own lacks 佢 and 駅, which
 * `learning`, a font of the learning language, has.
 */
export function fontStack(family: string, learning = ''): string {
  const weight = /Black|Bold/.test(family) ? 'Bold' : family.endsWith('Medium') ? 'Medium' : 'Regular';
  const [own = ''] = /^NotoSans\w+-/.exec(learning) ?? [];
  const families = [family, `NotoSansSC-${weight}`, own && own + weight, 'sans-serif'];
  return [...new Set(families.filter(Boolean))].join(', ');
}
