import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ArrowUpRight, Clock } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ResultList, SectionHead } from '../rows/ResultList';

interface Props {
  queries: string[];
  onPick(query: string): void;
  onClear(): void;
}

/** What was searched last. */
export function RecentQueries({ queries, onPick, onClear }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={styles.block}>
      <SectionHead
        title={t('search.recent')}
        action={{ label: t('search.clearHistory'), onPress: onClear }}
      />
      <ResultList>
        {queries.map((query) => (
          <Tap key={query} onPress={() => onPick(query)} style={styles.row}>
            <Clock color={colors.inkFaint} size={15} strokeWidth={2.1} />
            <Text numberOfLines={1} style={[styles.query, { color: colors.ink }]}>
              {query}
            </Text>
            <View style={styles.upLeft}>
              <ArrowUpRight color={colors.inkFaint} size={15} strokeWidth={2.1} />
            </View>
          </Tap>
        ))}
      </ResultList>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 11, minHeight: 48, paddingHorizontal: 14 },
  query: { flex: 1, fontSize: 14.5, lineHeight: 21 },
  upLeft: { transform: [{ scaleX: -1 }] },
});
