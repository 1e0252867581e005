import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { TrendingTerm } from '../../../core/records/search';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WordText } from '../../../words/WordLine';
import { ResultRow } from './ResultList';
import { useMeaning } from './useMeaning';

/** What others look up. */
export function TrendingRow({ item, onPress }: { item: TrendingTerm; onPress(): void }) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const { rank, term, source, hits = 0 } = item;
  const meaning = useMeaning().ofWord(item.translation);
  return (
    <ResultRow label={term} lang={language} onPress={onPress} chevron={false}>
      <View style={styles.line}>
        <Text
          aria-hidden
          style={[
            styles.rank,
            { color: rank <= 3 ? colors.accent : colors.ink3, fontFamily: fonts.latinBold },
          ]}
        >
          {rank}
        </Text>
        <WordText aria-hidden>{term}</WordText>
        <Text numberOfLines={1} style={[styles.meaning, { color: colors.ink3 }]}>
          {meaning}
        </Text>
        {source === 'hits' && hits > 0 && (
          <Text aria-hidden style={[styles.hits, { color: colors.ink3 }]}>
            {hits}
          </Text>
        )}
      </View>
    </ResultRow>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  rank: { width: 20, fontSize: 14, lineHeight: 20 },
  meaning: { flex: 1, minWidth: 0, fontSize: 12.5, lineHeight: 18, textAlign: 'right' },
  hits: { fontSize: 11, lineHeight: 16, fontVariant: ['tabular-nums'] },
});
