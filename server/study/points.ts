import { dayOf } from '../clock';
import { collection, save } from '../records';

/** Experience points by the study day on which they were earned. */
const pointsOf = (userId: string) => collection<{ points: number }>(`points/${userId}`);

export const pointsByDay = (userId: string): [day: string, points: number][] =>
  pointsOf(userId)
    .all()
    .map(([day, { points }]) => [day, points]);

export const totalPoints = (userId: string): number =>
  pointsByDay(userId).reduce((sum, [, points]) => sum + points, 0);

export function addPoints(userId: string, points: number, now: number): void {
  const days = pointsOf(userId);
  const day = dayOf(now);
  save(days.put(day, { points: (days.get(day)?.points ?? 0) + points }));
}
