import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check, Minus, X } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  title: string;
  answer: string;
  expected: string;
  /** Null when the handwriting could not be read. */
  isCorrect: boolean | null;
}

export function VerifyCell({ title, answer, expected, isCorrect }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const looks = {
    true: { Sign: Check, ink: colors.greenInk, fill: colors.greenSoft },
    false: { Sign: X, ink: colors.redInk, fill: colors.redSoft },
    null: { Sign: Minus, ink: colors.ink3, fill: colors.line2 },
  };
  const { Sign, ink, fill } = looks[`${isCorrect}`];
  return (
    <View style={[styles.cell, { backgroundColor: fill }]}>
      <View style={styles.head}>
        <Sign size={13} strokeWidth={2.6} color={ink} />
        <Text style={[styles.title, { color: ink }]}>{title}</Text>
      </View>
      <Text numberOfLines={2} style={[styles.answer, { color: colors.ink }]}>
        {answer || t('game.unanswered')}
      </Text>
      {!isCorrect && (
        <Text style={[styles.expected, { color: colors.greenInk }]}>
          {t('game.correctNamed', { answer: expected })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, borderRadius: 12, padding: 10, gap: 3 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { fontSize: 11.5, lineHeight: 16, fontWeight: '700' },
  answer: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  expected: { fontSize: 12, lineHeight: 17 },
});
