import { type Change, collection, save } from '../records';
import { dueWords, newWords, type Progress } from './progress';

/** The words of one study day, as they were fixed when it was first asked for. */
interface PlanDay {
  goal: number;
  order: string;
  reviews: string[];
  fresh: string[];
}

const plansOf = (userId: string, bookId: string) => collection<PlanDay>(`plans/${userId}/${bookId}`);

/**
 * Today's plan stays what it was when the day began: were it refilled after each rating, the learner would never be
 * done. Only another goal or another order gives it other new words, and those already learned stay in it.
 */
export function planDay(progress: Progress): PlanDay {
  const { userId, book, today, word } = progress;
  const { dailyNewWords: goal, wordOrder: order } = progress.settings;
  const plans = plansOf(userId, book.bookId);
  const old = plans.get(today);
  if (old?.goal === goal && old.order === order) return old;
  const learned = old?.fresh.filter((id) => word(id).memory) ?? [];
  const fresh = [...learned, ...newWords(progress)].slice(0, Math.max(goal, learned.length));
  const plan = { goal, order, fresh, reviews: old?.reviews ?? dueWords(progress) };
  save(plans.put(today, plan));
  return plan;
}

export const forgetPlan = (userId: string, bookId: string, day: string): Change =>
  plansOf(userId, bookId).drop(day);

/** Today's words that are still in study, reviews first. */
export function plannedWords(progress: Progress): string[] {
  const { reviews, fresh } = planDay(progress);
  // A word that was due and then sent back to the new ones may stand in both.
  const ids = [...new Set([...reviews, ...fresh])];
  return ids.filter((id) => progress.book.words.has(id) && !progress.word(id).mark);
}
