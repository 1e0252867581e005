import type { LearningPlan } from '../../src/core/records/study';
import { addDays } from '../../src/core/time/dates';
import { plannedWords } from './planDay';
import { isDoneToday, newWords, type Progress } from './progress';

const DAYS_AHEAD = 14;

/** How many words of a book come back on which day; what is overdue counts today. */
export function reviewsByDay({ ids, word, today }: Progress): Map<string, number> {
  const counts = new Map<string, number>();
  for (const id of ids) {
    const { memory, mark } = word(id);
    if (!memory || mark) continue;
    const day = memory.due > today ? memory.due : today;
    counts.set(day, (counts.get(day) ?? 0) + 1);
  }
  return counts;
}

/** The new words that are left once today's are learned. */
function finishDay({ settings, today }: Progress, later: number): string {
  return addDays(today, Math.ceil(Math.max(0, later) / settings.dailyNewWords));
}

export function estimatedFinish(progress: Progress): string {
  const remaining = newWords(progress).length;
  return remaining ? finishDay(progress, remaining - progress.settings.dailyNewWords) : '';
}

export function learningPlan(progress: Progress): Omit<LearningPlan, 'studyClock'> {
  const { ids, word, today, settings } = progress;
  const planned = plannedWords(progress);
  const isNewToday = (id: string) => (word(id).memory?.learnedOn ?? today) === today;
  const todayNew = planned.filter(isNewToday).length;
  const learned = ids.filter((id) => word(id).memory?.learnedOn === today).length;
  const completed = ids.filter((id) => isDoneToday(progress, id)).length;
  const todayNewRemaining = Math.max(0, todayNew - learned);
  const todayReview = planned.filter((id) => !isNewToday(id) && !isDoneToday(progress, id)).length;
  const remainingWords = newWords(progress).length;
  const later = remainingWords - todayNewRemaining;
  const returning = reviewsByDay(progress);

  const days = Array.from({ length: DAYS_AHEAD }, (_, ahead) => {
    const date = addDays(today, ahead);
    if (ahead === 0) return { date, newWordCount: todayNewRemaining, reviewCount: todayReview };
    const left = later - (ahead - 1) * settings.dailyNewWords;
    return {
      date,
      newWordCount: Math.min(settings.dailyNewWords, Math.max(0, left)),
      reviewCount: returning.get(date) ?? 0,
    };
  });
  return {
    summary: {
      remainingWords,
      estimatedCompletionDate: remainingWords ? finishDay(progress, later) : '',
      todayNewRemaining,
      todayNew,
      todayReview,
      todayCompleted: completed,
      dailyNewWords: settings.dailyNewWords,
    },
    days,
    rows: [{ date: today, stages: [{ passed: learned }, { passed: completed - learned }] }],
  };
}
