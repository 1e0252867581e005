import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { DailyPlanWord } from '../../../core/records/study';
import { appSheetListCard } from '../../../ui/sheet/appSheetListCard';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { libraryStyles } from '../library/LibraryCard';
import { StatusBadge } from './StatusBadge';

/** The first word class, then every meaning. */
function meaningOf({ classes = [] }: DailyPlanWord): string {
  const className = classes[0]?.className;
  const meanings = classes.flatMap(({ translation }) => translation || []).join('；');
  return className ? `${className} · ${meanings}` : meanings;
}

/** A word of a plan day. */
export function PlanWordCard({ word, place }: { word: DailyPlanWord; place: number }) {
  const language = useLearningLanguage();
  const { colors, fonts, isDark } = useAppTheme();
  const reading = word.kanaReading || word.reading;
  const meaning = meaningOf(word);
  return (
    <View style={[appSheetListCard(isDark), styles.card]}>
      <Text style={[styles.place, libraryStyles.number, { color: colors.ink3 }]}>{place}</Text>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text
            lang={language}
            numberOfLines={1}
            style={[styles.word, { color: colors.ink, fontFamily: fonts.content }]}
          >
            {word.word}
          </Text>
          {reading ? (
            <Text numberOfLines={1} style={[styles.reading, { color: colors.ink3 }]}>
              {reading}
            </Text>
          ) : null}
        </View>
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
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  word: { flexShrink: 0, maxWidth: '70%', fontSize: 16, lineHeight: 24, fontWeight: '700' },
  reading: { flexShrink: 1, fontSize: 11.5, lineHeight: 17 },
  meaning: { fontSize: 12, lineHeight: 18 },
});
