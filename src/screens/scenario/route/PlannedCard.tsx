import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Hammer } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Shown for a line whose lessons are not written yet. */
export function PlannedCard() {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={[styles.card, { backgroundColor: colors.paper, borderColor: tint(colors.line, 'bf') }]}>
      <View style={[styles.disc, { backgroundColor: tint(colors.amber, '21') }]}>
        <Hammer size={24} color={colors.amberInk} />
      </View>
      <AcademyText style={[styles.title, { color: colors.ink }]}>
        {t('scenario.line.plannedTitle')}
      </AcademyText>
      <AcademyText style={[styles.body, { color: colors.ink3 }]}>
        {t('scenario.line.plannedBody')}
      </AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, padding: 28, borderRadius: 26, borderWidth: 0.6 },
  disc: { width: 54, height: 54, borderRadius: 27, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '800' },
  body: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});
