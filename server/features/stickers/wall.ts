import type { StickerCelebration, StickerSeries, StickerWall } from '../../../src/core/records/progress';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { type Change, collection, save } from '../../records';
import { Refusal } from '../../refusal';
import { award } from '../../study/points';
import { isPlanned, type Series, seriesValues, THRESHOLDS } from './series';

/** What a tier brings when it is reached. */
const POINTS = [20, 50, 100, 200];

interface Earned {
  /** When each tier was reached; a tier is never lost again. */
  dates: string[];
  /** The highest tier that the learner has been congratulated on. */
  seen: number;
}

const earnedOf = (userId: string) => collection<Earned>(`sticker-tiers/${userId}`);
const settings = collection<{ pinned?: string; timeZone?: string }>('sticker-settings');
const SERIES = Object.keys(THRESHOLDS) as Series[];

const pointsUpTo = (tier: number) => POINTS.slice(0, tier).reduce((sum, points) => sum + points, 0);

function isTimeZone(name: string): boolean {
  try {
    return Boolean(new Intl.DateTimeFormat('en', { timeZone: name }));
  } catch {
    return false;
  }
}

/** Early and late hours go by the learner's own clock, which the client names. */
function timeZoneOf({ learner, input }: Call): string | undefined {
  const old = settings.get(learner.id);
  const named = input.maybeText('tz');
  if (!named || named === old?.timeZone || !isTimeZone(named)) return old?.timeZone;
  save(settings.put(learner.id, { ...old, timeZone: named }));
  return named;
}

/**
 * Files the tiers that were reached since the wall was last read, together with their points, and answers how far the
 * learner is now: the points may have lifted the level, which has tiers of its own.
 */
function fileNewTiers(call: Call, timeZone?: string): Record<Series, number> {
  const { learner, now } = call;
  const values = seriesValues(learner.id, dayOf(now), timeZone);
  const earned = earnedOf(learner.id);
  const changes: Change[] = [];
  let points = 0;
  for (const id of SERIES) {
    const { dates, seen } = earned.get(id) ?? { dates: [], seen: 0 };
    const tier = THRESHOLDS[id].filter((threshold) => threshold <= values[id]).length;
    if (tier <= dates.length) continue;
    points += pointsUpTo(tier) - pointsUpTo(dates.length);
    const fresh = Array.from({ length: tier - dates.length }, () => new Date(now).toISOString());
    changes.push(earned.put(id, { dates: [...dates, ...fresh], seen }));
  }
  if (points === 0) return values;
  save(...changes, award(learner.id, points, now));
  return fileNewTiers(call, timeZone);
}

export function read(call: Call): StickerWall {
  const { learner } = call;
  const values = fileNewTiers(call, timeZoneOf(call));
  const earned = earnedOf(learner.id);
  const tierOf = (id: string) => earned.get(id)?.dates.length ?? 0;
  const pinnedSeries = settings.get(learner.id)?.pinned ?? null;
  const series = SERIES.map(
    (id): StickerSeries => ({
      id,
      tier: tierOf(id),
      thresholds: [...THRESHOLDS[id]],
      value: values[id],
      tierDates: earned.get(id)?.dates ?? [],
      pinned: id === pinnedSeries,
      planned: isPlanned(id),
    }),
  );
  const celebrations = SERIES.flatMap((id): StickerCelebration[] => {
    const fromTier = earned.get(id)?.seen ?? 0;
    const toTier = tierOf(id);
    if (toTier <= fromTier) return [];
    return [{ series: id, fromTier, toTier, xp: pointsUpTo(toTier) - pointsUpTo(fromTier) }];
  });
  return {
    series,
    pinnedSeries,
    celebrations,
    earnedTiers: series.reduce((sum, { tier }) => sum + tier, 0),
    totalTiers: series.reduce((sum, { thresholds }) => sum + thresholds.length, 0),
    unlockedSeries: series.filter(({ tier }) => tier > 0).length,
    xpAwarded: series.reduce((sum, { tier }) => sum + pointsUpTo(tier), 0),
  };
}

export const countTiers = (userId: string): number =>
  earnedOf(userId)
    .values()
    .reduce((sum, { dates }) => sum + dates.length, 0);

/** Without a series the sticker comes off. */
export function pin({ learner, input }: Call): void {
  const pinned = input.maybeText('series');
  if (pinned && !earnedOf(learner.id).get(pinned)) {
    throw new Refusal(400, { zh: '还没有得到这张贴纸', en: 'You don’t have this sticker yet' });
  }
  save(settings.put(learner.id, { ...settings.get(learner.id), pinned }));
}

export function markSeen({ learner, input }: Call): void {
  const earned = earnedOf(learner.id);
  const changes = input.texts('series').flatMap((id) => {
    const one = earned.get(id);
    return one ? [earned.put(id, { ...one, seen: one.dates.length })] : [];
  });
  save(...changes);
}
