/*
 * Lists, sums up, creates and deletes learning reports, and reads keyboard spelling progress from
 * a path of its own. The user and the language travel in the body, even for a deletion.
 */
import { apiClient } from '../api/apiClient';
import type {
  KeyboardSpellingProgress,
  LearningReportPage,
  LearningReportSummary,
} from '../records/progress';

const REPORT = '/api/words/learning-report';

interface ReportsRequest {
  userId: string;
  language: string;
  /** Either a period or the two dates. */
  period?: 'day' | 'week' | 'month' | 'year' | 'all';
  startDate?: string;
  endDate?: string;
  page?: number;
  pageSize?: number;
}

export const learningReportApi = {
  getKeyboardSpelling: () => apiClient.get<KeyboardSpellingProgress>('/api/keyboard/learning/progress'),
  // `||` replaces 0 as well as a missing value, so page 0 is sent as page 1 and a page size of 0
  // as 20. The period and the dates are passed on as given.
  getReports: ({ userId, language, period, startDate, endDate, page, pageSize }: ReportsRequest) =>
    apiClient.post<LearningReportPage>(`${REPORT}/list`, {
      userId,
      languageCode: language,
      period,
      startDate,
      endDate,
      page: page || 1,
      pageSize: pageSize || 20,
    }),
  getSummary: (userId: string, languageCode: string, period = 'week') =>
    apiClient.post<LearningReportSummary>(`${REPORT}/summary`, { userId, languageCode, period }),

  createReport: (report: object) => apiClient.post<unknown>(REPORT, report),
  // This path takes the language as `language`, while the list, the summary and the deletion send
  // it as `languageCode`.
  getReportByDate: (userId: string, language: string, date: string) =>
    apiClient.post<unknown>(`${REPORT}/by-date`, { userId, language, date }),
  deleteReport: (userId: string, languageCode: string, reportId: string) =>
    apiClient.delete<unknown>(`${REPORT}/delete`, { userId, languageCode, reportId }),
};
