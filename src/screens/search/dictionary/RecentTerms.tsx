import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { languageByScript } from '../../../ui/languageMark';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SectionHead } from '../rows/ResultList';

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
      <SectionHead
        title={t('study.dictionary.recent')}
        action={{ label: t('study.dictionary.clear'), onPress: onClear }}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <View style={styles.chips}>
          {terms.map((term) => (
            <Tap
              key={term}
              label={term}
              lang={languageByScript(term)}
              room={{ top: 5, bottom: 5 }}
              onPress={() => onPick(term)}
              style={[styles.chip, { backgroundColor: colors.surface, borderColor: colors.line }]}
            >
              <Text
                numberOfLines={1}
                style={[styles.term, { color: colors.ink, fontFamily: fonts.contentMedium }]}
              >
                {term}
              </Text>
            </Tap>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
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
