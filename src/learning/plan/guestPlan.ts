import { getAppConfig } from '../../core/edition';
import type { LearningPlan } from '../../core/records/study';
import { addDays } from '../../core/time/dates';
import { getStudyDayString } from '../../core/time/studyClock';
import { starterGuestBook } from '../../guest/starterBook';
import { hasStarterBook } from '../../guest/starterLanguage';
import { chooseStarterWords, starterGuestProgress } from '../../guest/starterProgress';
import { guestWordsADay } from '../../guest/wordsADay';
import { guestWordIds } from '../forms/guestWords';

const LAST_PLANNED_DAY = 365;

type Days = Map<string, { newWordCount: number; reviewCount: number }>;

function dayOf(days: Days, date: string) {
  const day = days.get(date) ?? { newWordCount: 0, reviewCount: 0 };
  days.set(date, day);
  return day;
}

/** What a guest has to study, in the form of the server's plan. */
export function guestLearningPlan(
  studyDay = getStudyDayString(),
  edition: string = getAppConfig().variant,
): LearningPlan {
  const total = guestWordIds(edition).length;
  const wordsADay = guestWordsADay(edition);
  const hasBook = hasStarterBook(edition) && total > 0;
  const batch = hasBook ? chooseStarterWords() : [];
  const progress = hasBook ? Object.values(starterGuestProgress()) : [];
  const todayNew = hasBook ? batch.filter((word) => word.learningType === 'new').length : wordsADay;

  const learned = hasBook ? (starterGuestBook().learnedWords ?? 0) : 0;
  const pending = Math.max(0, total - learned);
  const rest = Math.max(0, pending - todayNew);

  const days: Days = new Map([[studyDay, { newWordCount: todayNew, reviewCount: 0 }]]);
  for (let k = 1, left = rest; hasBook && left > 0 && k <= LAST_PLANNED_DAY; k++, left -= wordsADay) {
    dayOf(days, addDays(studyDay, k)).newWordCount = Math.min(wordsADay, left);
  }
  for (const { manuallyMastered, dueAt } of progress) {
    if (manuallyMastered || !Number.isFinite(dueAt)) continue;
    const due = getStudyDayString(new Date(dueAt));
    const isOverdue = due < studyDay;
    dayOf(days, isOverdue ? studyDay : due).reviewCount++;
  }

  const first = {
    stage: 'first',
    reviewDate: studyDay,
    status: 'pending',
    total: todayNew,
    passed: 0,
    failed: 0,
  };
  return {
    summary: {
      remainingWords: pending,
      estimatedCompletionDate: pending > 0 ? addDays(studyDay, Math.ceil(rest / wordsADay)) : '',
      todayNew,
      todayNewRemaining: todayNew,
      todayReview: batch.filter((word) => word.learningType === 'review').length,
      todayCompleted: progress.filter(
        ({ reviewedAt }) => getStudyDayString(new Date(reviewedAt)) === studyDay,
      ).length,
      dailyNewWords: wordsADay,
      totalLearned: learned,
      totalPending: pending,
      totalWordsInBook: total,
      currentStreak: 0,
    },
    days: [...days].map(([date, counts]) => ({ date, ...counts })).sort((a, b) => (a.date < b.date ? -1 : 1)),
    rows: [{ date: studyDay, newWordCount: todayNew, isProjection: false, stages: [first] }],
    stageNames: [first.stage],
  };
}
