/*
 * Small builders of style objects for cards, circles, text and shadows, shared by many looks.
 * Those that depend on the theme take its colours, or a dark flag, as an argument and call no
 * hook, so they also work outside a component. Shadows are written as box-shadow strings; the
 * coloured one first takes a palette colour apart so that its opacity can be scaled.
 */
import type { ThemeColors } from './theme/colors';
import { hairline, radius } from './theme/scales';

/**
 * Each call makes a new object, so a caller that compares styles by identity has to keep the
 * result.
 */
export const glassCard = (colors: ThemeColors, borderRadius: number = radius.contentCard) => ({
  backgroundColor: colors.glass,
  borderWidth: hairline,
  borderColor: colors.glassBorder,
  borderRadius,
});

export const glassCardStrong = (colors: ThemeColors, borderRadius: number = radius.contentCard) => ({
  backgroundColor: colors.glassStrong,
  borderWidth: hairline,
  borderColor: colors.glassBorderStrong,
  borderRadius,
});

/**
 * The strong glass card with the radius fixed and padding added; a change to the strong card shows
 * here and in its alias too.
 */
export const paperCard = (colors: ThemeColors) => ({ ...glassCardStrong(colors, radius.card), padding: 12 });

/** @public The same by another name. */
export const flatCard = paperCard;

export const academyCard = (colors: ThemeColors, borderRadius: number = radius.row) => ({
  backgroundColor: colors.academyPaper,
  borderWidth: 0.6,
  borderColor: colors.academyLine,
  borderRadius,
});

/** @public */
export const editorialCard = (colors: ThemeColors) => ({
  backgroundColor: colors.surface,
  borderRadius: radius.card,
  borderWidth: 0,
});

/**
 * The constant assertion keeps the alignment values as literals; as plain strings they would not
 * fit the style types.
 */
export const glassCircle = (colors: ThemeColors, size = 40) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: colors.glassBtn,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/** @public */
export const mutedText = (colors: ThemeColors) => ({ color: colors.ink3 });

/** @public */
export const eyebrow = (colors: ThemeColors) =>
  ({
    fontSize: 11,
    fontWeight: '600',
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: colors.ink3,
  }) as const;

export const rowPressedFill = (isDark: boolean) => ({
  backgroundColor: isDark ? 'rgba(255,255,255,0.07)' : 'rgba(29,26,21,0.055)',
});

/**
 * One shared object, unlike the builders around it, so it must not be changed in place.
 */
export const controlPressed = { opacity: 0.86, transform: [{ scale: 0.96 }] };

export const contentCardShadow = () => ({ boxShadow: '0px 8px 24px rgba(29,26,21,0.06)' });

export const floatingShadow = () => ({ boxShadow: '0px 12px 56px rgba(33,29,25,0.14)' });

/** @public */
export const shadow = (_colors?: ThemeColors) => ({ boxShadow: '0px 2px 12px rgba(33,29,25,0.03)' });

/** The channels and the opacity of a colour, for the two forms that the palettes use. */
function readColor(color: string): { channels: (string | number)[]; alpha: number } | null {
  // Takes three, six or eight digits in either case. Four digits match neither form and end as
  // null.
  if (/^#(?:[\da-f]{3}|[\da-f]{6}|[\da-f]{8})$/i.test(color)) {
    const digits = color.slice(1);
    // Short colours are doubled digit by digit before they are paired: abc becomes aabbcc, then
    // aa, bb and cc.
    const pairs = (digits.length === 3 ? digits.replace(/./g, '$&$&') : digits).match(/../g) ?? [];
    // Without a fourth pair the opacity is 255, which becomes 1 below.
    const [red = 0, green = 0, blue = 0, alpha = 255] = pairs.map((pair) => Number.parseInt(pair, 16));
    return { channels: [red, green, blue], alpha: alpha / 255 };
  }
  const parts = /^rgba?\(([^)]*)\)$/.exec(color)?.[1]?.split(',');
  if (!parts) return null;
  // The channels stay text, since they are only joined again; the opacity becomes a number because
  // it is multiplied.
  const [red = '0', green = '0', blue = '0', alpha = '1'] = parts.map((part) => part.trim());
  return { channels: [red, green, blue], alpha: Number(alpha) };
}

/** A drop shadow in a colour of the palette. */
export function coloredShadow(
  color: string,
  opacityFactor: number,
  offsetY: number,
  blur: number,
  offsetX = 0,
): string {
  // A colour that cannot be read, such as a name, goes into the shadow as it is, and the factor
  // then has no effect. Otherwise the opacity is rounded to three places, and the outer number
  // conversion drops trailing zeros: 0.5 * 0.2 gives 0.1, not 0.100.
  const read = readColor(color);
  const ink = read
    ? `rgba(${[...read.channels, Number((read.alpha * opacityFactor).toFixed(3))].join(',')})`
    : color;
  return `${offsetX}px ${offsetY}px ${blur}px ${ink}`;
}

/** A translucent wash of a six-digit colour; other forms stay as they are. */
export const tint = (color: string, alphaHex = '1f'): string =>
  /^#[\da-f]{6}$/i.test(color) ? color + alphaHex : color;

/** The measures of pages that are built of settings rows. */
export const listMetrics = {
  pageInset: 16,
  cardRadius: 16,
  rowInset: 12,
  rowHeight: 52,
  iconSide: 30,
  iconRadius: 9,
  dividerInset: 50,
  sectionSpacing: 14,
  stackSpacing: 10,
  danger: '#D0453C',
} as const;
