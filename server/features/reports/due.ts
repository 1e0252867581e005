import type { ReviewStats } from '../../../src/core/records/progress';
import { learningPlan } from '../../study/forecast';
import { dueWords, type Progress } from '../../study/progress';

const WEEK = 7;

/** What the plan of a book still asks for. */
export function reviewsDue(progress: Progress): ReviewStats {
  const { today, word } = progress;
  const days = learningPlan(progress).days.map(({ reviewCount }) => reviewCount);
  const [dueToday = 0, dueTomorrow = 0] = days;
  return {
    overdue: dueWords(progress).filter((id) => (word(id).memory?.due ?? today) < today).length,
    dueToday,
    dueTomorrow,
    dueThisWeek: days.slice(0, WEEK).reduce((sum, count) => sum + count, 0),
  };
}
