/** How high a card has to float to leave the tabs of the detail free. */
export const ABOVE_TABS = 56;

/** What marks mistakes and warnings. */
export const koreanMistakeColor = (isDark: boolean): string => (isDark ? '#E0907F' : '#B5574B');

/** The fill of cards within the detail. */
export const koreanItemFill = (isDark: boolean): string => (isDark ? '#2A2722' : '#F7F6F2');

/** Whether a detail has the segmented design, which Korean had first. By now every language has it. */
export const usesKoreanStudyDesign = (_language?: string): boolean => true;

export const isKoreanLanguage = (language: string): boolean => language === 'kr' || language === 'ko';

export const isThaiLanguage = (language: string): boolean => language === 'th';

/** The stem of a Korean dictionary form, by which its forms are found in texts: 공부하다 has 공부. */
export function koreanFocusStem(text: string | null | undefined): string | null {
  const word = (text ?? '')
    .replace(/\([^)]*\)/g, '')
    .trim()
    .split(/\s+/)
    .at(-1);
  return word?.replace(/(?<=.)다$/, '').replace(/(?<=.)하$/, '') || null;
}

export interface GlyphHint {
  /** The letter, and what it looks like. */
  left: string;
  right: string;
  note: string;
}

/** Reads a hint of the form ㅇ ≈ O：like a circle. */
export function splitGlyphHint(text: string | null | undefined): GlyphHint | null {
  const [, left, right, note] = /^(.+?)\s*≈\s*(.+?)\s*[:：]\s*(.+)$/s.exec((text ?? '').trim()) ?? [];
  return left && right && note ? { left, right, note } : null;
}
