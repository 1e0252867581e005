const PUNCTUATION = /\p{P}+/gu;
const WHITE_SPACE = /\s+/g;

/** Punctuation that is not written. A single apostrophe or hyphen between two letters belongs to the spelling. */
const AROUND_WORDS = /(?!(?<=\p{L})['’‐-]\p{L})\p{P}/gu;

const withoutPunctuation = (text: string) => text.normalize('NFC').replace(PUNCTUATION, '');

/** The characters that a learner writes for a text, in order. */
export const handwritingChars = (text: string): string[] => [...handwritingTargetText(text)];

export const handwritingTargetText = (text: string): string =>
  withoutPunctuation(text).replace(WHITE_SPACE, '');

const inTitle = (text: string) => text.normalize('NFC').replace(AROUND_WORDS, '');

/**
 * The text that is still to write, in its full spelling. The blank of "hôm nay" and the hyphen of "dix-sept" need not
 * be written, but are shown.
 */
export function remainingText(text: string, written: number): string {
  const spelt = [...inTitle(text)];
  let left = written;
  let next = 0;
  while (left > 0 && next < spelt.length) {
    left -= handwritingTargetText(spelt[next] as string).length > 0 ? 1 : 0;
    next += 1;
  }
  return spelt.slice(next).join('').trim();
}

/** The text as it stands in a title: rightly spelt, without the punctuation of a sentence. */
export const handwritingDisplayText = (text: string): string => inTitle(text).trim() || '—';

export const guideGhostAllowsWrap = (text: string): boolean => /\s/.test(text) || [...text].length > 8;

/** By the number of characters: the shares of the pad's height and of its shorter side, and the largest size. */
const GHOST_BOUNDS = [
  { upTo: 4, height: 0.72, side: 0.62, cap: 220 },
  { upTo: 8, height: 0.55, side: 0.48, cap: 160 },
  { upTo: Number.POSITIVE_INFINITY, height: 0.42, side: 0.36, cap: 120 },
] as const;

/** The font size at which a whole text fits faintly on a pad. It has a minimum, even if the text is then too wide. */
export function guideGhostFontSize(width: number, height: number, text: string): number {
  const count = Math.max(1, [...text.replace(WHITE_SPACE, '')].length);
  const latin = text.match(/[A-Za-z]/g)?.length ?? 0;
  const bounds = GHOST_BOUNDS.find(({ upTo }) => count <= upTo) ?? GHOST_BOUNDS[2];
  const byWidth = Math.max(40, width - 32) / (count * (latin > count / 2 ? 0.58 : 1));
  const byHeight = Math.max(40, height - 16) * bounds.height;
  const bySide = Math.min(width, height) * bounds.side;
  return Math.max(count <= 6 ? 48 : 32, Math.min(bySide, byWidth, byHeight, bounds.cap));
}

export function sessionWordTitleSize(text: string): number {
  const { length } = text;
  if (length <= 6) return 40;
  if (length <= 9) return 34;
  if (length <= 12) return 30;
  return length <= 16 ? 26 : 22;
}

export const sessionWordTracking = (text: string): number => (text.length > 10 ? 0.1 : 0.8);
