import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  mastered: number;
  skipped: number;
  pending: number;
}

/** What the colours of the rows below mean, and how many there are of each. */
export function ChapterLegend({ mastered, skipped, pending }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const entries = [
    [colors.greenInk, t('sz.x.legendMastered', { count: mastered })],
    [colors.blueInk, t('sz.legendLearning')],
    [colors.ink3, t('sz.legendPending', { count: pending })],
    [colors.amberInk, t('sz.legendSkip', { count: skipped })],
  ] as const;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.line}>
      {entries.map(([color, text]) => (
        <View key={color} style={styles.entry}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <AcademyText style={[styles.text, { color: colors.ink2 }]}>{text}</AcademyText>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { gap: 14, paddingHorizontal: 4 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { fontSize: 12, lineHeight: 18 },
});
