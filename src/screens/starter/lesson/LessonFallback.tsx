import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';

interface Props {
  query: { data?: unknown; isError: boolean; isFetching: boolean; refetch(): Promise<unknown> };
  /** For a lesson that does not exist. */
  children: ReactNode;
}

/** Stands where a lesson will be, or could not be fetched. */
export function LessonFallback({ query, children }: Props) {
  const { top } = useSafeAreaInsets();
  if (query.data === null) return children;
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <AcademySubpageHeader />
      <View style={{ flex: 1, justifyContent: 'center', padding: 16 }}>
        {query.isError && !query.isFetching ? (
          <ErrorState onRetry={() => void query.refetch()} />
        ) : (
          <Loading />
        )}
      </View>
    </View>
  );
}
