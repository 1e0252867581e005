import type { StickerCelebration, StickerSeries, StickerWall } from '../../../core/records/progress';

/** The usual order of the series, for when no wall is loaded. */
export const STICKER_SERIES_IDS = [
  'streak',
  'vocab',
  'write',
  'dictation',
  'level',
  'reading',
  'listen',
  'early',
  'night',
  'review',
  'academy',
  'speak',
] as const;

const STICKER_ROTATIONS = [-6, 5, -3, 7, -5, 3, -7, 6, -2, 5, -6, 4] as const;

/** Depends on the series, so that a sticker is tilted the same everywhere. */
export function stickerRotation(id: string, wall?: Pick<StickerWall, 'series'> | null): number {
  const place = Math.max(0, wall?.series.findIndex((series) => series.id === id) ?? 0);
  return STICKER_ROTATIONS[place % STICKER_ROTATIONS.length] ?? 0;
}

const reachedAt = ({ tier, tierDates }: StickerSeries): number => Date.parse(tierDates[tier - 1] ?? '') || 0;

/** What was earned comes first: the highest tiers, and of those the newest. */
export function wallOrder({ series }: StickerWall): StickerSeries[] {
  const earned = series.filter(({ tier }) => tier > 0);
  earned.sort((a, b) => b.tier - a.tier || reachedAt(b) - reachedAt(a));
  return [...earned, ...series.filter(({ tier }) => tier <= 0)];
}

/** The sticker on the learner's picture. */
export const pinnedSticker = (wall?: StickerWall | null): StickerSeries | undefined =>
  wall?.series.find(({ id, tier }) => id === wall.pinnedSeries && tier > 0);

export const nextThreshold = ({ tier, thresholds }: StickerSeries): number | undefined => thresholds[tier];

const share = (part: number, whole: number) => (whole > 0 ? Math.min(1, Math.max(0, part / whole)) : 1);

/** The way to the next tier, counted from nothing. */
export const overallProgress = (series: StickerSeries): number =>
  share(series.value, nextThreshold(series) ?? 0);

/** The share of the way from the last tier to the next one. */
export function segmentProgress(series: StickerSeries): number {
  const next = nextThreshold(series);
  if (next === undefined) return 1;
  const previous = series.thresholds[series.tier - 1] ?? 0;
  return share(series.value - previous, next - previous);
}

/** The highest new tier. Seeing it counts for the others too. */
export function shownCelebration(
  wall?: StickerWall | null,
): { celebration: StickerCelebration; series: StickerSeries } | undefined {
  const [first, ...others] = wall?.celebrations ?? [];
  if (!first) return undefined;
  const celebration = others.reduce((best, one) => (one.toTier > best.toTier ? one : best), first);
  const series = wall?.series.find(({ id }) => id === celebration.series);
  return series && { celebration, series };
}

const listOf = <Item>(value: unknown): Item[] => (Array.isArray(value) ? value : []);

/** A newer server may send a series without texts in this client; it is hidden until an update. */
const isKnown = (id: string | undefined): boolean => STICKER_SERIES_IDS.some((one) => one === id);

/** Completes a wall from the server or an older client, so that components can rely on every member. */
export function readWall(value: unknown): StickerWall | undefined {
  const wall = value as StickerWall | null | undefined;
  if (typeof wall !== 'object' || !Array.isArray(wall?.series)) return undefined;
  const series = wall.series
    .filter((one) => isKnown(one?.id))
    .map((one) => ({
      ...one,
      tier: Number(one.tier) || 0,
      value: Number(one.value) || 0,
      thresholds: listOf<number>(one.thresholds),
      tierDates: listOf<string>(one.tierDates),
    }));
  const celebrations = listOf<StickerCelebration>(wall.celebrations).filter((one) => isKnown(one?.series));
  return {
    ...wall,
    series,
    celebrations,
    earnedTiers: Number(wall.earnedTiers) || 0,
    totalTiers: Number(wall.totalTiers) || 0,
    unlockedSeries: Number(wall.unlockedSeries) || 0,
    xpAwarded: Number(wall.xpAwarded) || 0,
  };
}
