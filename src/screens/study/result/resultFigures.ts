import type { LearningPlan, StudyTier } from '../../../core/records/study';
import type { ClassroomWord } from '../../../core/records/word';

export const RESULT_TIERS = ['good', 'hard', 'again'] as const;

type Ratings = Record<string, StudyTier>;

/** A word that nobody rated counts as forgotten. */
export const resultTier = (ratings: Ratings, id: string): StudyTier => ratings[id] ?? 'again';

export interface ResultFigures {
  /** The words of each tier, in the order of the run. */
  groups: Record<StudyTier, string[]>;
  /** What needs more practice, the nearly remembered first. */
  weak: string[];
  count: number;
  newCount: number;
  /** The share of remembered words in percent. */
  rate: number;
}

export function resultFigures(
  ids: string[],
  ratings: Ratings,
  wordById: ReadonlyMap<string, ClassroomWord>,
): ResultFigures {
  const groups: ResultFigures['groups'] = { good: [], hard: [], again: [] };
  for (const id of ids) groups[resultTier(ratings, id)].push(id);
  return {
    groups,
    weak: [...groups.hard, ...groups.again],
    count: ids.length,
    newCount: ids.filter((id) => wordById.get(id)?.learningType === 'new').length,
    rate: ids.length > 0 ? Math.round((groups.good.length / ids.length) * 100) : 0,
  };
}

export interface PlanFigures {
  done: number;
  goal: number;
  /** The day's sets: those that were studied, and the rest in sets of the same size. */
  segments: number;
  filled: number;
}

/** How far the day's new words are; none without a goal. */
export function planFigures(
  summary: LearningPlan['summary'] | undefined,
  newCount: number,
): PlanFigures | undefined {
  // At the end of a book there may be fewer words than the daily goal, or none.
  const goal = Math.min(summary?.dailyNewWords ?? 0, summary?.todayNew ?? Number.POSITIVE_INFINITY);
  if (goal <= 0) return undefined;
  const done = Math.min(goal, Math.max(0, goal - (summary?.todayNewRemaining ?? 0)));
  if (newCount === 0) return { done, goal, segments: 1, filled: 0 };
  // Earlier words may have come in sets of any size, also on another device, so they count as one set.
  const filled = done > newCount ? 2 : Math.min(1, done);
  return { done, goal, segments: Math.min(12, filled + Math.ceil((goal - done) / newCount)), filled };
}
