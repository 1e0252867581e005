import { StyleSheet, View } from 'react-native';
import type { DailyPlanWord } from '../../../core/records/study';
import { meaningsOf } from '../../../learning/forms/meaningsOf';
import { appSheetListCard } from '../../../ui/sheet/appSheetListCard';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WordLine } from '../../../words/WordLine';
import { libraryStyles } from '../library/LibraryCard';
import { StatusBadge } from './StatusBadge';

/** The first word class, then every meaning. */
function meaningOf({ classes = [] }: DailyPlanWord): string {
  const className = classes[0]?.className;
  const meanings = meaningsOf(classes);
  return className ? `${className} · ${meanings}` : meanings;
}

/** A word of a plan day. */
export function PlanWordCard({ word, place }: { word: DailyPlanWord; place: number }) {
  const { colors, isDark } = useAppTheme();
  const meaning = meaningOf(word);
  return (
    <View style={[appSheetListCard(isDark), styles.card]}>
      <Text style={[styles.place, libraryStyles.number, { color: colors.ink3 }]}>{place}</Text>
      <View style={styles.texts}>
        <WordLine word={word.word} reading={word.kanaReading || word.reading} latin={word.reading} />
        {meaning ? (
          <Text numberOfLines={1} style={[styles.meaning, { color: colors.ink2 }]}>
            {meaning}
          </Text>
        ) : null}
      </View>
      <StatusBadge status={word.status} colors={colors} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 60,
    borderRadius: 16,
    paddingHorizontal: 13,
    paddingVertical: 9,
  },
  place: { width: 20, fontSize: 12, lineHeight: 17 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  meaning: { fontSize: 12, lineHeight: 18 },
});
