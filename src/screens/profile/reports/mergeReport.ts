import type {
  DailyStat,
  LearningHub,
  LearningReport,
  LearningReportSummary,
} from '../../../core/records/progress';
import { addDays } from '../../../core/time/dates';
import type { ReportPeriod } from './useReportSummary';

interface Sources {
  /** A server may leave out any of its members. */
  summary?: Partial<LearningReportSummary>;
  reports?: LearningReport[];
  hub?: LearningHub;
  period: ReportPeriod;
  today: string;
  language: string;
  /** The name for the unknown book of days that only the history knows. */
  bookName: string;
}

export interface MergedReport {
  summary: LearningReportSummary;
  reports: LearningReport[];
  hasContent: boolean;
}

type HistoryDay = { date: string; count: number };

const WINDOW: Record<ReportPeriod, number> = { week: 7, month: 30, year: 365 };

const reportFrom =
  (language: string, bookName: string) =>
  ({ date, count }: HistoryDay, place: number): LearningReport => ({
    id: `history-${date}-${place}`,
    userId: '',
    languageCode: language,
    reportDate: date,
    bookName,
    totalWords: count,
    masteredCount: count,
    needsReviewCount: 0,
    masteryRate: 0,
    sessionDuration: 0,
    modulesData: [],
    completedModules: [],
    createdAt: `${date}T00:00:00Z`,
  });

const statFrom = ({ date, count }: HistoryDay): DailyStat => ({
  date,
  totalWords: count,
  masteredCount: 0,
  sessionDuration: 0,
  masteryRate: 0,
});

const hasWords = (days: DailyStat[]) => days.some(({ totalWords }) => totalWords > 0);

/** Whether the summary shows any study at all. */
export const tellsOfStudy = (summary: Partial<LearningReportSummary> = {}): boolean => {
  const { totalReports = 0, totalWords = 0, totalMastered = 0, totalDuration = 0, dailyStats = [] } = summary;
  return totalReports + totalWords + totalMastered + totalDuration > 0 || hasWords(dailyStats);
};

/** Combines three answers into one report. Each fills the gaps of the one before. */
export function mergeReport({
  summary,
  hub,
  period,
  today,
  language,
  bookName,
  ...rest
}: Sources): MergedReport {
  const since = addDays(today, -WINDOW[period]);
  const history = (hub?.learningHistory?.records ?? []).filter(({ date }) => date >= since);
  const told = summary?.dailyStats ?? [];
  const studied = history.filter(({ count }) => count > 0).sort((a, b) => b.date.localeCompare(a.date));
  const reports = rest.reports?.length ? rest.reports : studied.map(reportFrom(language, bookName));
  const {
    overdue = 0,
    dueToday = 0,
    dueTomorrow = 0,
    dueThisWeek = 0,
  } = hub?.learningOverview?.reviewStats ?? {};
  const { totalLearned = 0, totalMastered: mastered = 0, reviewWordsDue = 0 } = hub?.learningStats ?? {};
  const totalWords = summary?.totalWords || history.reduce((sum, { count }) => sum + count, 0);
  const totalMastered = summary?.totalMastered || mastered;
  const known = Math.max(totalLearned, totalWords);
  const averageMasteryRate = summary?.averageMasteryRate || (known > 0 ? (totalMastered / known) * 100 : 0);
  const merged: LearningReportSummary = {
    totalReports: summary?.totalReports ?? studied.length,
    totalWords,
    totalMastered,
    totalNeedsReview: summary?.totalNeedsReview || dueToday || reviewWordsDue,
    totalDuration: summary?.totalDuration ?? 0,
    averageMasteryRate,
    averageAccuracy: summary?.averageAccuracy || averageMasteryRate,
    moduleStats: summary?.moduleStats ?? {},
    dailyStats: hasWords(told) ? told : history.map(statFrom),
  };
  return {
    summary: merged,
    reports,
    hasContent:
      reports.length > 0 ||
      tellsOfStudy(merged) ||
      totalLearned + overdue + dueToday + dueTomorrow + dueThisWeek > 0,
  };
}
