import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import type { KoreanMorpheme } from '../../../lang/korean/koreanMorphemes';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useCardColors } from './cardColors';

/** The pieces that the pressed word is built of. */
export function MorphemeChips({ morphemes }: { morphemes: KoreanMorpheme[] }) {
  const { t } = useUiLocale();
  const { fonts } = useAppTheme();
  const colors = useCardColors();
  const language = useLearningLanguage();
  return (
    <View style={styles.chips}>
      {morphemes.map(({ part, label, labelKey }, i) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the same ending may stand twice
          key={i}
          style={[styles.chip, { backgroundColor: i === 0 ? colors.soft : colors.wash }]}
        >
          <Text
            lang={language}
            style={[styles.part, { color: i === 0 ? colors.strong : colors.ink, fontFamily: fonts.content }]}
          >
            {part}
          </Text>
          <Text style={[styles.label, { color: colors.ink3 }]}>{label || (labelKey ? t(labelKey) : '')}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 10, alignItems: 'center', minWidth: 44 },
  part: { fontSize: 14, lineHeight: 19 },
  label: { fontSize: 10, lineHeight: 14 },
});
