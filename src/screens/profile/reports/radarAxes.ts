import type { ModuleStat } from '../../../core/records/progress';
import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';

interface RadarAxis {
  key: string;
  short: MessageKey;
  full: MessageKey;
  /** A step along it from the middle, downwards being positive. */
  direction: readonly [x: number, y: number];
}

/** Clockwise from the top. */
export const RADAR_AXES: readonly RadarAxis[] = [
  {
    key: 'classroom',
    short: 'profile.axisClassroom',
    full: 'profile.methodClassroom',
    direction: [0, -1],
  },
  {
    key: 'vocabulary',
    short: 'profile.axisVocab',
    full: 'profile.modeVocab',
    direction: [0.866, -0.5],
  },
  {
    key: 'match',
    short: 'profile.axisMatch',
    full: 'profile.axisMatch',
    direction: [0.866, 0.5],
  },
  {
    key: 'write',
    short: 'profile.axisWrite',
    full: 'profile.modeWrite',
    direction: [0, 1],
  },
  {
    key: 'origami',
    short: 'profile.axisOrigami',
    full: 'profile.methodOrigami',
    direction: [-0.866, 0.5],
  },
  {
    key: 'eliminate',
    short: 'profile.axisEliminate',
    full: 'profile.axisEliminate',
    direction: [-0.866, -0.5],
  },
];

/** What guests see. */
export const RADAR_PREVIEW_SCORES: Readonly<Record<string, number>> = {
  classroom: 88,
  vocabulary: 91,
  match: 86,
  write: 79,
  origami: 82,
  eliminate: 85,
};

type Modules = Record<string, Partial<ModuleStat>>;

const moduleKeys = (key: string): string[] => (key === 'match' ? ['match', 'word-match'] : [key]);

/** The record of an axis, from the first of its names with any answers. */
export function pickModule(modules: Modules | undefined, key: string): Partial<ModuleStat> | undefined {
  const all = modules ?? {};
  return moduleKeys(key)
    .map((name) => all[name] ?? Object.entries(all).find(([other]) => other.toLowerCase() === name)?.[1])
    .find((stat) => (stat?.totalCompleted ?? 0) > 0 || (stat?.averageAccuracy ?? 0) > 0);
}

export interface AxisScore extends Pick<RadarAxis, 'key' | 'direction'> {
  label: string;
  /** For a sentence that names it. */
  fullLabel: string;
  /** Undefined when it was never practised. */
  score?: number;
}

function scoreOf(modules: Modules | undefined, key: string): number | undefined {
  const stat = pickModule(modules, key);
  return stat && Math.min(100, Math.max(0, Math.round(stat.averageAccuracy ?? 0)));
}

export const axisScores = (modules: Modules | undefined, isGuest: boolean, t: Translate): AxisScore[] =>
  RADAR_AXES.map(({ key, short, full, direction }) => ({
    key,
    direction,
    label: t(short),
    fullLabel: t(full),
    score: isGuest ? RADAR_PREVIEW_SCORES[key] : scoreOf(modules, key),
  }));

type Scored = AxisScore & { score: number };

/** A summary of all scores. */
export function readRadar(axes: AxisScore[], averageAccuracy = 0) {
  const scored = axes.filter((axis): axis is Scored => axis.score !== undefined);
  const [first] = scored;
  const weakest = scored.reduce((worst, axis) => (worst && worst.score <= axis.score ? worst : axis), first);
  const best = scored.reduce((top, axis) => (top && top.score >= axis.score ? top : axis), first);
  const mean = scored.reduce((sum, { score }) => sum + score, 0) / Math.max(1, scored.length);
  return {
    weakest,
    strongest: scored.length > 1 ? best : undefined,
    composite: first && Math.round(Math.max(averageAccuracy, mean)),
  };
}

export function radarInsight({ weakest, strongest }: ReturnType<typeof readRadar>, t: Translate): string {
  if (!weakest) return t('profile.radarNeedMore');
  if (!strongest) return t('profile.radarOneAxis', { axis: weakest.fullLabel, score: weakest.score });
  if (weakest.key === strongest.key) return t('profile.radarEven');
  return t('profile.radarGap', {
    weak: weakest.fullLabel,
    weakScore: weakest.score,
    strong: strongest.fullLabel,
    strongScore: strongest.score,
  });
}
