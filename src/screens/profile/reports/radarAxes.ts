import type { ModuleStat } from '../../../core/records/progress';
import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';

interface RadarAxis {
  key: string;
  short: MessageKey;
  full: MessageKey;
  /** A step along it from the middle, downwards being positive. */
  direction: readonly [x: number, y: number];
  /** The score that guests see. */
  preview: number;
}

/** Clockwise from the top. */
export const RADAR_AXES: readonly RadarAxis[] = [
  {
    key: 'classroom',
    short: 'profile.axisClassroom',
    full: 'profile.methodClassroom',
    direction: [0, -1],
    preview: 88,
  },
  {
    key: 'vocabulary',
    short: 'profile.axisVocab',
    full: 'profile.modeVocab',
    direction: [0.866, -0.5],
    preview: 91,
  },
  {
    key: 'match',
    short: 'profile.axisMatch',
    full: 'profile.axisMatch',
    direction: [0.866, 0.5],
    preview: 86,
  },
  {
    key: 'write',
    short: 'profile.axisWrite',
    full: 'profile.modeWrite',
    direction: [0, 1],
    preview: 79,
  },
  {
    key: 'origami',
    short: 'profile.axisOrigami',
    full: 'profile.methodOrigami',
    direction: [-0.866, 0.5],
    preview: 82,
  },
  {
    key: 'eliminate',
    short: 'profile.axisEliminate',
    full: 'profile.axisEliminate',
    direction: [-0.866, -0.5],
    preview: 85,
  },
];

type Modules = Record<string, Partial<ModuleStat>>;

const moduleKeys = (key: string): string[] => (key === 'match' ? ['match', 'word-match'] : [key]);

/** The record of an axis, from the first of its names with any answers. */
export function pickModule(modules: Modules | undefined, key: string): Partial<ModuleStat> | undefined {
  const all = modules ?? {};
  return moduleKeys(key)
    .map((name) => all[name] ?? Object.entries(all).find(([other]) => other.toLowerCase() === name)?.[1])
    .find((stat) => (stat?.totalCompleted ?? 0) > 0 || (stat?.averageAccuracy ?? 0) > 0);
}

export interface AxisScore extends RadarAxis {
  /** Undefined when it was never practised. */
  score?: number;
}

export const axisScores = (modules: Modules | undefined, isGuest: boolean): AxisScore[] =>
  RADAR_AXES.map((axis) => {
    if (isGuest) return { ...axis, score: axis.preview };
    const stat = pickModule(modules, axis.key);
    const score = stat && Math.min(100, Math.max(0, Math.round(stat.averageAccuracy ?? 0)));
    return { ...axis, score };
  });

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
  if (!strongest) return t('profile.radarOneAxis', { axis: t(weakest.full), score: weakest.score });
  if (weakest.key === strongest.key) return t('profile.radarEven');
  return t('profile.radarGap', {
    weak: t(weakest.full),
    weakScore: weakest.score,
    strong: t(strongest.full),
    strongScore: strongest.score,
  });
}
