import { ScrollView, StyleSheet, View } from 'react-native';
import type { ClassroomWord } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { TIER_META, tierColors } from '../../../learning/reviews/tiers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { RESULT_TIERS, type ResultFigures } from './resultFigures';
import { StudyCard } from './StudyCard';
import { WordChips } from './WordChips';

interface Props {
  groups: ResultFigures['groups'];
  wordById: ReadonlyMap<string, ClassroomWord>;
}

/** The words of a run without new ones, by how well they went. */
export function RoundResultCard({ groups, wordById }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <StudyCard style={styles.card}>
      <Text role="heading" style={[styles.title, { color: colors.ink }]}>
        {t('study.roundResult')}
      </Text>
      <ScrollView contentContainerStyle={styles.rows} showsVerticalScrollIndicator={false}>
        {RESULT_TIERS.filter((tier) => groups[tier].length > 0).map((tier) => {
          const [ink, soft] = tierColors(tier, colors);
          return (
            <View key={tier} style={styles.row}>
              <View style={styles.head}>
                <View style={[styles.dot, { backgroundColor: ink }]} />
                <Text style={[styles.label, { color: colors.ink2 }]}>{t(TIER_META[tier].labelKey)}</Text>
              </View>
              <WordChips
                ids={groups[tier]}
                wordById={wordById}
                backgroundColor={tier === 'again' ? soft : colors.glassBtn}
              />
            </View>
          );
        })}
      </ScrollView>
    </StudyCard>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, minHeight: 0, gap: 12 },
  title: { fontSize: 15, fontWeight: '700' },
  rows: { gap: 18 },
  row: { gap: 9 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  label: { fontSize: 13, fontWeight: '600' },
});
