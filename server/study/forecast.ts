import type { LearningPlan } from '../../src/core/records/study';
import { LONGEST_REVIEW_INTERVAL } from '../../src/core/reviewIntervals';
import { addDays } from '../../src/core/time/dates';
import { laterNewWords, plannedWords, REVIEWS_A_DAY } from './planDay';
import { allBooks, dueWords, isDoneToday, newWords, type Progress, type Studied } from './progress';

const DAYS_AHEAD = 14;

/** How many words come back on which day; what is overdue counts today. */
export function reviewsByDay({ ids, word, today }: Studied): Map<string, number> {
  const counts = new Map<string, number>();
  for (const id of ids) {
    const { memory, mark } = word(id);
    if (!memory || mark) continue;
    const day = memory.due > today ? memory.due : today;
    counts.set(day, (counts.get(day) ?? 0) + 1);
  }
  return counts;
}

/** The reviews of each coming day if all go by their plan: what one day cannot hold follows on the next. */
export function comingReviews(progress: Progress): Map<string, string[]> {
  const { today, word } = progress;
  const all = allBooks(progress);
  const planned = new Set(plannedWords(progress).filter((id) => !isDoneToday(all, id)));
  const waiting = dueWords(all, addDays(today, LONGEST_REVIEW_INTERVAL)).filter((id) => !planned.has(id));
  const days = new Map<string, string[]>();
  for (let day = addDays(today, 1); waiting.length > 0; day = addDays(day, 1)) {
    const due = waiting.slice(0, REVIEWS_A_DAY).filter((id) => (word(id).memory?.due ?? '') <= day);
    days.set(day, waiting.splice(0, due.length));
  }
  return days;
}

/** The day on which the last new word is learned if all go by their plan; none for a finished book. */
export function estimatedFinish(progress: Progress): string {
  if (newWords(progress).length === 0) return '';
  const { settings, today } = progress;
  return addDays(today, Math.ceil(laterNewWords(progress).length / settings.dailyNewWords));
}

export function learningPlan(progress: Progress): Omit<LearningPlan, 'studyClock'> {
  const { word, today, settings } = progress;
  const planned = plannedWords(progress);
  const isNewToday = (id: string) => (word(id).memory?.learnedOn ?? today) === today;
  const todayNew = planned.filter(isNewToday);
  const left = planned.filter((id) => !isDoneToday(progress, id));
  const learned = todayNew.filter((id) => word(id).memory).length;
  const completed = planned.length - left.length;
  const todayNewRemaining = todayNew.length - learned;
  const todayReview = left.length - todayNewRemaining;
  const later = laterNewWords(progress).length;
  const returning = comingReviews(progress);

  const days = Array.from({ length: DAYS_AHEAD }, (_, ahead) => {
    const date = addDays(today, ahead);
    if (ahead === 0) return { date, newWordCount: todayNewRemaining, reviewCount: todayReview };
    const newLeft = later - (ahead - 1) * settings.dailyNewWords;
    return {
      date,
      newWordCount: Math.min(settings.dailyNewWords, Math.max(0, newLeft)),
      reviewCount: returning.get(date)?.length ?? 0,
    };
  });
  return {
    summary: {
      remainingWords: newWords(progress).length,
      estimatedCompletionDate: estimatedFinish(progress),
      todayNewRemaining,
      todayNew: todayNew.length,
      todayReview,
      laterReviews: dueWords(allBooks(progress)).length - todayReview,
      todayCompleted: completed,
      dailyNewWords: settings.dailyNewWords,
    },
    days,
    rows: [{ date: today, stages: [{ passed: learned }, { passed: completed - learned }] }],
  };
}
