import type {
  DailyStat,
  LearningReport,
  LearningReportSummary,
  ReviewStats,
} from '../../../core/records/progress';
import { addDays, getLocalDateString } from '../../../core/time/dates';

// What somebody without an account sees, so that the page shows what it is for.

const KNOWN = 0.73;
const SECONDS_A_WORD = 36;
const WORDS = [18, 24, 15, 30, 22, 27, 20];
const today = getLocalDateString();

const dailyStats: DailyStat[] = WORDS.map((totalWords, i) => ({
  date: addDays(today, i - WORDS.length + 1),
  totalWords,
  masteredCount: Math.round(totalWords * KNOWN),
  sessionDuration: totalWords * SECONDS_A_WORD,
  masteryRate: 73,
}));
const totalWords = WORDS.reduce((sum, words) => sum + words, 0);

const report = (
  number: number,
  totalWords: number,
  masteredCount: number,
  bookName: string,
): LearningReport => {
  const reportDate = addDays(today, 1 - number);
  return {
    id: `profile-preview-report-${number}`,
    userId: 'profile-preview',
    languageCode: 'kr',
    reportDate,
    bookName,
    totalWords,
    masteredCount,
    needsReviewCount: totalWords - masteredCount,
    masteryRate: Math.round((masteredCount / totalWords) * 100),
    sessionDuration: totalWords * SECONDS_A_WORD,
    modulesData: [],
    completedModules: [],
    createdAt: `${reportDate}T12:00:00Z`,
  };
};

const totalMastered = Math.round(totalWords * KNOWN);

export const REPORT_PREVIEW_SUMMARY: LearningReportSummary = {
  totalReports: 3,
  totalWords,
  totalMastered,
  totalNeedsReview: totalWords - totalMastered,
  totalDuration: totalWords * SECONDS_A_WORD,
  averageMasteryRate: 73,
  averageAccuracy: 73,
  moduleStats: {},
  dailyStats,
};
export const REPORT_PREVIEW_REPORTS: LearningReport[] = [
  report(1, 20, 15, '入门 500 词'),
  report(2, 27, 20, '入门 500 词'),
  report(3, 22, 16, '厨房用词'),
];
export const REPORT_PREVIEW_DUE: ReviewStats = { overdue: 6, dueToday: 18, dueTomorrow: 12, dueThisWeek: 46 };
