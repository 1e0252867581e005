import { useQuery } from '@tanstack/react-query';
import { unwrap } from '../../../core/api/apiClient';
import { learningReportApi } from '../../../core/endpoints/learningReportApi';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { cacheTime, staleTime } from '../../../core/queries/freshness';
import { qk } from '../../../core/queries/queryKeys';
import { useUserId } from '../../../core/queries/useUserId';

export type ReportPeriod = 'week' | 'month' | 'year';

/** A period in figures: one read for the report, the radar and the progress page. */
export function useReportSummary(period: ReportPeriod) {
  const userId = useUserId();
  const language = getLearningLanguage();
  return useQuery({
    queryKey: qk.reportSummary(userId, language, period),
    queryFn: async () => unwrap(await learningReportApi.getSummary(userId, language, period)),
    enabled: userId !== '',
    staleTime: staleTime.short,
    gcTime: cacheTime.content,
  });
}
