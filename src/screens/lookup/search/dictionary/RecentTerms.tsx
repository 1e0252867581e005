import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { Text } from '../../../../ui/Text';
import { hairline } from '../../../../ui/theme/scales';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';

interface Props {
  terms: string[];
  onPick(term: string): void;
  onClear(): void;
}

/** What the learner looked up last. */
export function RecentTerms({ terms, onPick, onClear }: Props) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text role="heading" style={[styles.title, { color: colors.ink2 }]}>
          {t('study.dictionary.recent')}
        </Text>
        <Pressable role="button" hitSlop={12} onPress={onClear}>
          <Text style={[styles.clear, { color: colors.accentInk }]}>{t('study.dictionary.clear')}</Text>
        </Pressable>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <View style={styles.chips}>
          {terms.map((term) => (
            <Pressable
              key={term}
              role="button"
              aria-label={term}
              hitSlop={{ top: 5, bottom: 5 }}
              onPress={() => onPick(term)}
              style={[styles.chip, { backgroundColor: colors.surface, borderColor: colors.line }]}
            >
              <Text
                numberOfLines={1}
                style={[styles.term, { color: colors.ink, fontFamily: fonts.contentMedium }]}
              >
                {term}
              </Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  head: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
  },
  title: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  clear: { fontSize: 12, lineHeight: 18, fontWeight: '700' },
  chips: { flexDirection: 'row', gap: 8 },
  chip: {
    maxWidth: 180,
    borderWidth: hairline,
    borderRadius: 999,
    paddingHorizontal: 14,
    paddingVertical: 7,
  },
  term: { fontSize: 14, lineHeight: 20 },
});
