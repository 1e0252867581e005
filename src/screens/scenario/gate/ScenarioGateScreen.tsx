import { useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCantoneseContentPreference } from '../../../core/cantonesePreference';
import { builtInContent } from '../../../core/queries/freshness';
import type { AcademyRoutes } from '../../../core/routes';
import { loadScenarioGate } from '../../../courses/scenario/gates';
import { useUiLocale } from '../../../i18n/uiLocale';
import { CourseRunnerShell } from '../../../lessons/runner/CourseRunnerShell';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { useGoBack } from '../../../ui/useGoBack';
import { GateAttempt } from './GateAttempt';
import { questionsOf } from './gateRun';

/** The test that closes a line of scenarios. */
export function ScenarioGateScreen() {
  const { language, stationId, title = '' } = useRoute().params as AcademyRoutes['ScenarioGate'];
  const { t, locale } = useUiLocale();
  const { script, dialect } = useCantoneseContentPreference();
  const close = useGoBack();
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['scenario-gate', language, stationId, locale, script, dialect],
    queryFn: () => loadScenarioGate(language, stationId, locale),
    placeholderData: (former) => former,
    ...builtInContent,
  });
  if (data && questionsOf(data).length > 0) {
    return (
      <ContentLocaleContext value={data.contentLocale}>
        <GateAttempt gate={data} />
      </ContentLocaleContext>
    );
  }
  return (
    <CourseRunnerShell
      usesBackButton
      eyebrow={t('scenario.route.gateEyebrow')}
      title={title}
      stepIndex={1}
      stepCount={1}
      onClose={close}
    >
      {data === undefined &&
        (isError && !isFetching ? <ErrorState onRetry={() => void refetch()} /> : <Loading />)}
      {data !== undefined && (
        <EmptyState title={t('scenario.gate.missing')} body={t('scenario.gate.missingBody')} />
      )}
    </CourseRunnerShell>
  );
}
