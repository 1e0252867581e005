import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { UserRoundX } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Shown to guests instead of the whole pane: all that stands there belongs to an account. */
export function LoginRequiredCard() {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={[academyCard(colors), styles.card]}>
      <UserRoundX size={30} strokeWidth={1.8} color={colors.ink3} />
      <AcademyText role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
        {t('exam.pane.loginRequired')}
      </AcademyText>
      <AcademyText style={[styles.body, { color: colors.ink3 }]}>
        {t('exam.pane.loginRequiredMsg')}
      </AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 9, padding: 22 },
  title: { fontSize: 16, lineHeight: 23, fontWeight: '800', textAlign: 'center' },
  body: { fontSize: 13, lineHeight: 20, textAlign: 'center' },
});
