/*
 * Names the font families of the theme: a fixed set for the interface, and a set for learning text
 * that depends on the edition. The theme provider merges both into one object.
 */
import type { AppVariant } from '../../core/edition';

/** The interface's own families, the same in every edition. */
export const fonts = {
  sans: 'sans-serif',
  latin: 'SpaceGrotesk-Medium',
  latinBold: 'SpaceGrotesk-Bold',
  ui: 'NotoSansSC-Regular',
  uiMedium: 'NotoSansSC-Medium',
  uiBold: 'NotoSansSC-Bold',
  mono: 'monospace',
  grotesk: 'SpaceGrotesk-Medium',
  groteskBold: 'SpaceGrotesk-Bold',
  kr: 'NotoSansKR-Bold',
  krBlack: 'NotoSansKR-Black',
  sc: 'NotoSansSC-Regular',
  serif: 'sans-serif',
};

/** The families of learning-language text. */
export interface ContentFonts {
  content: string;
  contentRegular: string;
  contentMedium: string;
  contentBlack: string;
  hand: string;
}

/**
 * The two sets share no key, so the merge overwrites nothing.
 */
export type ThemeFonts = typeof fonts & ContentFonts;

/** Off in a build that ships without font files. */
export const BUNDLED_FONTS = true;

const SYSTEM: ContentFonts = {
  content: 'sans-serif',
  contentRegular: 'sans-serif',
  contentMedium: 'sans-serif',
  contentBlack: 'sans-serif',
  hand: 'sans-serif',
};

/**
 * An edition that is not listed uses the system fonts. Where a family has no file for a role, the
 * nearest one stands in: Cantonese has no Black and uses Bold, and English uses Medium for regular
 * text. The names must match the bundled families exactly.
 */
const CONTENT_FONTS: Partial<Record<AppVariant, ContentFonts>> = {
  japanese: {
    content: 'NotoSansJP-Bold',
    contentRegular: 'NotoSansJP-Regular',
    contentMedium: 'NotoSansJP-Medium',
    contentBlack: 'NotoSansJP-Black',
    hand: 'Yomogi-Regular',
  },
  korean: {
    content: 'NotoSansKR-Bold',
    contentRegular: 'NotoSansKR-Regular',
    contentMedium: 'NotoSansKR-Medium',
    contentBlack: 'NotoSansKR-Black',
    hand: 'NanumPen-Regular',
  },
  english: {
    content: 'SpaceGrotesk-Bold',
    contentRegular: 'SpaceGrotesk-Medium',
    contentMedium: 'SpaceGrotesk-Medium',
    contentBlack: 'SpaceGrotesk-Bold',
    hand: 'sans-serif',
  },
  cantonese: {
    content: 'NotoSansHK-Bold',
    contentRegular: 'NotoSansHK-Regular',
    contentMedium: 'NotoSansHK-Medium',
    contentBlack: 'NotoSansHK-Bold',
    hand: 'sans-serif',
  },
};

/**
 * Falls back to the system set in two cases: bundled fonts are switched off, or the edition has no
 * entry.
 */
export const resolveVariantFonts = (variant: AppVariant): ContentFonts =>
  (BUNDLED_FONTS && CONTENT_FONTS[variant]) || SYSTEM;
