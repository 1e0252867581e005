import { useQuery } from '@tanstack/react-query';
import { learningReportApi } from '../../../core/endpoints/learningReportApi';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { answerOf } from '../../../core/queries/answerOf';
import { cacheTime, staleTime } from '../../../core/queries/freshness';
import { qk } from '../../../core/queries/queryKeys';
import { useUserId } from '../../../core/queries/useUserId';
import type { LearningReportSummary } from '../../../core/records/progress';

export type ReportPeriod = 'week' | 'month' | 'year';

/** A period in figures: one read for the report, the radar and the progress page. */
export function useReportSummary(period: ReportPeriod) {
  const userId = useUserId();
  const language = getLearningLanguage();
  return useQuery({
    queryKey: qk.reportSummary(userId, language, period),
    queryFn: async (): Promise<Partial<LearningReportSummary>> => ({
      ...(await answerOf(learningReportApi.getSummary(userId, language, period))),
    }),
    enabled: userId !== '',
    staleTime: staleTime.short,
    gcTime: cacheTime.content,
  });
}
