import { StyleSheet } from 'react-native';
import { useUiLocale } from '../i18n/uiLocale';
import { Spinner } from './Spinner';
import { Tap } from './Tap';
import { Text } from './Text';
import { useAppTheme } from './theme/useAppTheme';

interface Pages {
  hasNextPage: boolean;
  isFetching: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  fetchNextPage(): Promise<unknown>;
}

/** What a list does when its end comes near. */
export function growList(pages: Pages): void {
  // Does not repeat a failed request by itself, which would never end: the learner has to ask.
  if (pages.hasNextPage && !pages.isFetching && !pages.isFetchNextPageError) void pages.fetchNextPage();
}

/** The foot of a list that grows page by page: the rows above stay when a further page fails. */
export function NextPage({ pages }: { pages: Pages }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  if (pages.isFetchingNextPage) return <Spinner color={colors.accent} />;
  if (!pages.isFetchNextPageError) return null;
  return (
    <Tap onPress={() => void pages.fetchNextPage()} style={styles.again}>
      <Text style={[styles.text, { color: colors.accentInk }]}>{t('study.dictionary.loadMoreFailed')}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  again: { alignSelf: 'center', minHeight: 44, paddingHorizontal: 20, justifyContent: 'center' },
  text: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
