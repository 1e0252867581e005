import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../i18n/uiLocale';
import { EmptyState } from '../../ui/EmptyState';
import { ErrorState } from '../../ui/ErrorState';
import { TriangleAlert } from '../../ui/icons';
import { Loading } from '../../ui/Loading';
import { useGoBack } from '../../ui/useGoBack';
import { AcademySubpageHeader } from '../kit/AcademySubpageHeader';

interface Props {
  /** The title of the page. */
  title?: string;
  /** The lesson's query; its data is null when there is no such lesson. */
  query: Pick<UseQueryResult, 'data' | 'isError' | 'isFetching' | 'refetch'>;
  /** Shown when there is no such lesson. */
  missing: { title: string; body?: string };
}

/** Stands in for a lesson that is on its way, did not come, or does not exist. */
export function AbsentLesson({ title, query, missing }: Props) {
  const { t } = useUiLocale();
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <AcademySubpageHeader title={title} />
      <View style={styles.body}>
        {query.data === null ? (
          <EmptyState icon={TriangleAlert} {...missing} actionLabel={t('common.back')} onAction={goBack} />
        ) : query.isError && !query.isFetching ? (
          <ErrorState onRetry={() => void query.refetch()} />
        ) : (
          <Loading />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, justifyContent: 'center', padding: 16 } });
