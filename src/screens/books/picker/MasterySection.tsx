import { StyleSheet, View } from 'react-native';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { libraryStyles } from '../library/LibraryCard';
import { useLibraryDesign } from '../library/libraryDesign';

interface Props {
  total: number;
  learned: number;
  /** Null while it is not known. */
  mastered: number | null;
  fuzzy: number | null;
  forgotten: number | null;
  lineColor: string;
}

/** How well a book's words are remembered; what is not learned yet is the empty part of the bar. */
export function MasterySection({ total, learned, mastered, fuzzy, forgotten, lineColor }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { stateColor } = useLibraryDesign();
  const parts: { label: MessageKey; value: number | null; color: string }[] = [
    { label: 'library.state.mastered', value: mastered, color: stateColor.mastered },
    { label: 'library.state.fuzzy', value: fuzzy, color: stateColor.fuzzy },
    { label: 'library.state.forgotten', value: forgotten, color: stateColor.forgotten },
  ];
  const rest = {
    label: 'study.books.unlearned',
    value: Math.max(0, total - learned),
    color: lineColor,
  } as const;
  return (
    <View style={styles.section}>
      <View style={[styles.bar, { backgroundColor: lineColor }]}>
        {parts.map(
          ({ label, value, color }) =>
            !!value &&
            total > 0 && (
              <View
                key={label}
                style={{ width: `${Math.max(0.6, (value / total) * 100)}%`, backgroundColor: color }}
              />
            ),
        )}
      </View>
      <View style={styles.legend}>
        {[...parts, rest].map(({ label, value, color }) => (
          <View key={label} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <Text style={[styles.small, { color: colors.ink3 }]}>{t(label)}</Text>
            <Text style={[styles.small, libraryStyles.number, { color: colors.ink }]}>
              {value?.toLocaleString() ?? '–'}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 9 },
  bar: { flexDirection: 'row', gap: 2, height: 8, borderRadius: 4, overflow: 'hidden' },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 4,
    columnGap: 8,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 7, height: 7, borderRadius: 3.5 },
  small: { fontSize: 11, lineHeight: 16 },
});
