import { type GradientStop, mix, STICKER_INK } from './stickerInk';

/** The look of a tier: its outline, rim and face. */
export interface TierLook {
  rim: readonly GradientStop[];
  /** Shares of the sticker's size, like the next one. */
  faceInset: number;
  iconSize: number;
  /** A single stop makes a plain colour. */
  face(color: string, base: string): readonly GradientStop[];
  chip: string;
  chipInk: string;
}

const { ink } = STICKER_INK;
const WHITE = '#FFFFFF';
const plain = (color: string): GradientStop[] => [[0, color]];

export const TIERS: readonly [TierLook, TierLook, TierLook, TierLook] = [
  {
    rim: plain(WHITE),
    faceInset: 0.07,
    iconSize: 0.38,
    face: plain,
    chip: WHITE,
    chipInk: '#443F36',
  },
  {
    rim: [
      [0, '#F7F8F9'],
      [0.48, '#B4BAC1'],
      [0.7, '#EEF0F2'],
      [1, '#A9AFB6'],
    ],
    faceInset: 0.085,
    iconSize: 0.38,
    face: plain,
    chip: '#E6E9EC',
    chipInk: '#443F36',
  },
  {
    rim: [
      [0, '#F6E7BC'],
      [0.45, '#C9A24E'],
      [0.68, '#F3E2B0'],
      [1, '#B58A33'],
    ],
    faceInset: 0.085,
    iconSize: 0.38,
    face: (color, base) => [
      [0, color],
      [1, mix(base, ink, 0.66)],
    ],
    chip: '#F3E2B0',
    chipInk: '#5A3F10',
  },
  {
    rim: [
      [0, '#F3C9D6'],
      [0.25, '#F6E7BC'],
      [0.5, '#C8E6D2'],
      [0.75, '#C6D6F2'],
      [1, '#E2CCF0'],
    ],
    faceInset: 0.1,
    iconSize: 0.34,
    face: (color, base) => [
      [0, mix(base, WHITE, 0.78)],
      [0.45, color],
      [1, mix(base, ink, 0.58)],
    ],
    chip: '#EEDCEC',
    chipInk: '#5A3F10',
  },
];

export const clampTier = (tier: number): number => Math.min(4, Math.max(0, Math.trunc(tier) || 0));

/** By tier; a locked sticker has none. */
export const TIER_NUMERALS = ['', 'I', 'II', 'III', 'IV'] as const;
