import {
  Award,
  BookOpen,
  CircleCheck,
  Flame,
  GraduationCap,
  Headphones,
  type Icon,
  ListChecks,
  MoonStar,
  Signature,
  Speech,
  Sunrise,
  Zap,
} from '../../../ui/icons';
import type { STICKER_SERIES_IDS } from './wallRules';

/** The colours of stickers are the same in every theme. */
export const STICKER_INK = {
  sage: '#708780',
  sageDeep: '#4E655E',
  amber: '#BC8A2F',
  olive: '#6C7A3A',
  blue: '#4A6DA7',
  green: '#38875F',
  ink: '#1D1A15',
  paper: '#FFF9F5',
  dashed: '#C7C2B6',
  pipOff: '#D9D5CC',
  board: '#F5F4F0',
} as const;

interface SeriesStyle {
  icon: Icon;
  color: string;
}

const { amber, sage, olive, green, blue } = STICKER_INK;
const VOCABULARY: SeriesStyle = { icon: Zap, color: sage };

const STICKER_SERIES_STYLE: Record<(typeof STICKER_SERIES_IDS)[number], SeriesStyle> = {
  streak: { icon: Flame, color: amber },
  vocab: VOCABULARY,
  write: { icon: Signature, color: olive },
  dictation: { icon: CircleCheck, color: green },
  level: { icon: Award, color: amber },
  reading: { icon: BookOpen, color: blue },
  listen: { icon: Headphones, color: green },
  early: { icon: Sunrise, color: amber },
  night: { icon: MoonStar, color: blue },
  review: { icon: ListChecks, color: olive },
  academy: { icon: GraduationCap, color: olive },
  speak: { icon: Speech, color: sage },
};

export const seriesStyle = (id: string): SeriesStyle =>
  STICKER_SERIES_STYLE[id as keyof typeof STICKER_SERIES_STYLE] ?? VOCABULARY;

export type GradientStop = readonly [offset: number, color: string];

const channelsOf = (color: string) =>
  [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16)) as [number, number, number];

/** `weight` is the share of the first colour. */
export function mix(a: string, b: string, weight: number): string {
  const other = channelsOf(b);
  const mixed = channelsOf(a).map((channel, i) =>
    Math.round(channel * weight + (other[i] ?? 0) * (1 - weight)),
  );
  return `rgb(${mixed.join(',')})`;
}

export function greyOf(color: string): string {
  const [red, green, blue] = channelsOf(color);
  const light = Math.round(0.299 * red + 0.587 * green + 0.114 * blue);
  return `rgb(${light},${light},${light})`;
}
