import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFreshOnFocus } from '../../../learning/books/useFreshOnFocus';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { READABLE_COLUMN } from '../../../ui/responsive';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { libraryKeys } from './useLibrary';

interface Props<Data> {
  header: ReactNode;
  query: UseQueryResult<Data>;
  children(data: Data): ReactNode;
  /** Kept free at the end of the page. */
  bottomSpace?: number;
}

/** A page of the library. While it is read again, the known content stays on screen. */
export function LibraryPage<Data>({ header, query, children, bottomSpace }: Props<Data>) {
  const { colors } = useAppTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { data, error, isRefetching, refetch } = query;
  useFreshOnFocus(libraryKeys.all);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {header}
      <ScrollView
        contentContainerStyle={[styles.cards, { paddingBottom: bottomSpace ?? bottom + 28 }]}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={isRefetching}
            onRefresh={() => void refetch()}
            tintColor={colors.accent}
            colors={[colors.accent]}
          />
        }
      >
        {data !== undefined && children(data)}
        {data === undefined && error && <ErrorState message={error.message} onRetry={() => void refetch()} />}
        {data === undefined && !error && <Loading />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { ...READABLE_COLUMN, gap: 14, paddingHorizontal: 16, paddingTop: 4 },
});
