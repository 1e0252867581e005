import { type Change, collection, save } from '../records';
import { allBooks, dueWords, isDoneToday, newWords, type Progress } from './progress';

/** The new words of one study day, as they were fixed when it was first asked for. */
interface PlanDay {
  goal: number;
  order: string;
  fresh: string[];
}

/** After a break hundreds of words may be due: a day that never ends drives learners away, so the rest waits. */
export const REVIEWS_A_DAY = 100;

const plansOf = (userId: string, bookId: string) => collection<PlanDay>(`plans/${userId}/${bookId}`);

/**
 * Today's new words are fixed when the day begins: refilled after each rating, they would never end. Only another goal
 * or another order changes them. Words learned today beyond the plan, or before there was an account, count among them.
 */
function newWordsOfDay(progress: Progress): string[] {
  const { userId, book, today, ids, word } = progress;
  const { dailyNewWords: goal, wordOrder: order } = progress.settings;
  const plans = plansOf(userId, book.bookId);
  const old = plans.get(today);
  if (old?.goal === goal && old.order === order) return old.fresh;
  const learned = ids.filter((id) => word(id).memory?.learnedOn === today);
  const fresh = [...learned, ...newWords(progress)].slice(0, Math.max(goal, learned.length));
  save(plans.put(today, { goal, order, fresh }));
  return fresh;
}

/** New words for which today's plan has no place. */
export function laterNewWords(progress: Progress): string[] {
  const planned = new Set(newWordsOfDay(progress));
  return newWords(progress).filter((id) => !planned.has(id));
}

export const forgetPlan = (userId: string, bookId: string, day: string): Change =>
  plansOf(userId, bookId).drop(day);

/**
 * Reviews done today, then those left. A word that is rated comes back tomorrow at the earliest, so that this list need
 * not be fixed in the morning to come to an end.
 */
function reviewsOfDay(progress: Progress): string[] {
  const { today, word } = progress;
  const all = allBooks(progress);
  const done = all.ids.filter((id) => isDoneToday(all, id) && word(id).memory?.learnedOn !== today);
  return [...done, ...dueWords(all).slice(0, Math.max(0, REVIEWS_A_DAY - done.length))];
}

/** Today's words that are still in study, reviews first. */
export function plannedWords(progress: Progress): string[] {
  const { book, word } = progress;
  const fresh = newWordsOfDay(progress).filter((id) => book.words.has(id));
  return [...new Set([...reviewsOfDay(progress), ...fresh])].filter((id) => !word(id).mark);
}
