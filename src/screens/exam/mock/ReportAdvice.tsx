import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Lightbulb } from '../../../ui/icons';
import { glassCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { type ReportSection, sectionName } from './mockReport';

const shareOf = ({ score, max }: ReportSection): number => (max > 0 ? score / max : 1);

/** Where to begin. */
export function ReportAdvice({ sections }: { sections: ReportSection[] }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const lowest = Math.min(...sections.map(shareOf));
  const weakest = sections.find((section) => shareOf(section) === lowest);
  const strong = (text: string) => (
    <AcademyText style={[styles.strong, { color: colors.redInk }]}>{text}</AcademyText>
  );
  return (
    <View style={[glassCard(colors), styles.row]}>
      <Lightbulb size={18} strokeWidth={2.1} color={colors.amber} />
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>
        {weakest ? strong(sectionName(weakest, t)) : t('exam.wrongThenReview')}
        {weakest ? t('exam.weakScore') : strong(t('exam.wrongReview'))}
        {weakest && strong(` ${weakest.score}/${weakest.max}`)}
        {t(weakest ? 'exam.weakAdvice' : 'exam.wrongThenEnd')}
      </AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, padding: 14 },
  text: { flex: 1, fontSize: 13, lineHeight: 20 },
  strong: { fontSize: 13, lineHeight: 20, fontWeight: '800' },
});
