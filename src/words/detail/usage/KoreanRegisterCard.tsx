import { StyleSheet } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanItemCard } from '../pieces/KoreanItemCard';

/** A longer text explains more than it shows. */
const SHORT = 16;

export function KoreanRegisterCard({
  label,
  text,
  tintColor,
}: {
  label: string;
  text: string;
  tintColor: string;
}) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const form =
    text.length <= SHORT
      ? [styles.form, { fontFamily: fonts.content }]
      : [styles.text, { fontWeight: '500' } as const];
  return (
    <KoreanItemCard style={styles.card}>
      <Text style={[styles.label, { color: tintColor }]}>{label}</Text>
      <Text lang={language} style={[form, { color: colors.ink }]}>
        {stripFurigana(text)}
      </Text>
    </KoreanItemCard>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, minWidth: 0, borderRadius: 14, paddingHorizontal: 14, paddingVertical: 11, gap: 3 },
  label: { fontSize: 11, lineHeight: 16, fontWeight: '700' },
  form: { fontSize: 17, lineHeight: 25, fontWeight: '700' },
  text: { fontSize: 13, lineHeight: 20 },
});
