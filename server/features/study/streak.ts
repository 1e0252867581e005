import type { Streak } from '../../../src/core/records/progress';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { save } from '../../records';
import { checkIns, streakOf } from '../../study/streak';

export function read({ learner, now }: Call): Streak {
  const { streakDays, totalLoginDays } = streakOf(learner.id, dayOf(now));
  return { streakDays, totalLoginDays };
}

export function checkIn(call: Call): Streak {
  const days = checkIns(call.learner.id);
  const today = dayOf(call.now);
  if (!days.get(today)) save(days.put(today, { at: call.now }));
  return read(call);
}
