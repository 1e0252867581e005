import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { useAcademyProgressRevision } from '../../../core/academyProgress';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { builtInContent } from '../../../core/queries/freshness';
import { type ThaiPilotPackage, thaiPracticePilot } from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { Screen } from '../../../ui/Screen';

/** A page of the practice package, once it is loaded. Only the Thai edition has it. */
export function PilotPage({ children }: { children(pilot: ThaiPilotPackage): ReactNode }) {
  const { t, locale } = useUiLocale();
  const isThai = useLearningLanguage() === 'th';
  // Drawn again after each sync, which may complete units.
  useAcademyProgressRevision();
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['thai-pilot', locale],
    queryFn: () => thaiPracticePilot(locale),
    enabled: isThai,
    placeholderData: (former) => former,
    ...builtInContent,
  });
  if (data) {
    return <ContentLocaleContext value={data.contentLocale}>{children(data)}</ContentLocaleContext>;
  }
  return (
    <Screen
      header={<AcademySubpageHeader title={t(isThai ? 'thaiPilot.cardTitle' : 'thaiPilot.onlyThaiTitle')} />}
    >
      {!isThai ? (
        <EmptyState title={t('thaiPilot.onlyThai')} />
      ) : isError && !isFetching ? (
        <ErrorState onRetry={() => void refetch()} />
      ) : (
        <Loading />
      )}
    </Screen>
  );
}
