import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { addPoints, pointsOf } from '../../study/points';

export const read = ({ learner }: Call) => ({ totalXp: pointsOf(learner.id) });

/** One good deed is not worth more than this. */
const MOST_AT_ONCE = 100;

export function add({ learner, input, now }: Call): void {
  const amount = input.number('amount', 0);
  if (!Number.isInteger(amount) || amount < 1 || amount > MOST_AT_ONCE) throw new Refusal(400, '经验值无效');
  addPoints(learner.id, amount, now);
}
