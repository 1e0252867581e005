import type { ReviewStats } from '../../../src/core/records/progress';
import { addDays } from '../../../src/core/time/dates';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { dueWords, progressInAll } from '../../study/progress';

/** All words that are due, also those for which the plan of a day has no room. */
export function reviewsDue({ learner, language, now }: Call): ReviewStats {
  const today = dayOf(now);
  const progress = progressInAll(language, learner.id, today);
  const dueIn = (days: number) => dueWords(progress, addDays(today, days)).length;
  const dueToday = dueIn(0);
  return { overdue: dueIn(-1), dueToday, dueTomorrow: dueIn(1) - dueToday, dueThisWeek: dueIn(6) };
}
