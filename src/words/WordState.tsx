import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ClassroomWord } from '../core/records/word';
import { useUiLocale } from '../i18n/uiLocale';
import type { useClassroomWordDetail } from '../learning/forms/useClassroomWordDetail';
import { EmptyState } from '../ui/EmptyState';
import { ErrorState } from '../ui/ErrorState';
import { Loading } from '../ui/Loading';

interface Props {
  load: Pick<ReturnType<typeof useClassroomWordDetail>, 'word' | 'loading' | 'failed' | 'error' | 'refetch'>;
  /** The title when there is no such word. */
  missing?: string;
  children: (word: ClassroomWord) => ReactNode;
}

/** A word, or what stands in its place while it loads, when it fails and when there is none. */
export function WordState({ load, missing, children }: Props) {
  const { t } = useUiLocale();
  if (!load.loading && !load.failed && load.word) return children(load.word);
  return (
    <View style={styles.state}>
      {load.loading ? (
        <Loading />
      ) : load.failed ? (
        <ErrorState message={load.error?.message} onRetry={load.refetch} />
      ) : (
        <EmptyState title={missing?.trim() || t('study.wordNotFound')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
});
