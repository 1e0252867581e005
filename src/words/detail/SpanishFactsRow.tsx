import { StyleSheet, View } from 'react-native';
import type { ClassroomWord } from '../../core/records/word';
import type { MessageKey } from '../../i18n/messages';
import { useUiLocale } from '../../i18n/uiLocale';
import { tint } from '../../ui/styleHelpers';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';

const GENDERS = new Map<string, MessageKey>([
  ['m', 'study.masculine'],
  ['f', 'study.feminine'],
  ['mf', 'study.commonGender'],
]);

/** How a Spanish word sounds, its gender and its base form. */
export function SpanishFactsRow({ word: { word, reading, spanish } }: { word: ClassroomWord }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { ipa, gender = '', lemma } = spanish ?? {};
  const hasLemma = Boolean(lemma) && lemma !== word;
  if (!ipa && !gender && !hasLemma) return null;

  const genderKey = GENDERS.get(gender);
  const sound = ipa || reading;
  const facts = [
    sound && `IPA ${sound}`,
    gender && gender !== 'none' && `${t('study.grammaticalGender')} ${genderKey ? t(genderKey) : gender}`,
    hasLemma && t('study.lemma', { lemma }),
  ].filter((fact) => typeof fact === 'string' && fact !== '');
  return (
    <View style={styles.row}>
      {facts.map((fact) => (
        <View key={String(fact)} style={[styles.chip, { backgroundColor: tint(colors.accent, '1F') }]}>
          <Text style={[styles.text, { color: colors.accentInk }]}>{fact}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingHorizontal: 14, paddingTop: 10 },
  chip: { borderRadius: 13, paddingHorizontal: 10, paddingVertical: 4 },
  text: { fontSize: 12, lineHeight: 18 },
});
