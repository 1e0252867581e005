import type { Streak } from '../../../src/core/records/progress';
import { addDays } from '../../../src/core/time/dates';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { collection, save } from '../../records';

const checkIns = (userId: string) => collection<{ at: number }>(`check-ins/${userId}`);

/** Days in a row with a check-in; today's may still come. */
export function read({ learner, now }: Call): Streak {
  const days = checkIns(learner.id);
  const today = dayOf(now);
  let day = days.get(today) ? today : addDays(today, -1);
  let streakDays = 0;
  for (; days.get(day); day = addDays(day, -1)) streakDays += 1;
  return { streakDays };
}

export function checkIn(call: Call): Streak {
  const days = checkIns(call.learner.id);
  const today = dayOf(call.now);
  if (!days.get(today)) save(days.put(today, { at: call.now }));
  return read(call);
}
