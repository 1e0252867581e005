import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { ChartLine, ChevronRight } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { PaneProgress } from './usePaneProgress';

interface Props {
  progress: PaneProgress;
  isEnglish: boolean;
  onPress(): void;
}

export function ScoresRow({
  progress: { averageScore: score, attemptCount: count },
  isEnglish,
  onPress,
}: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const note =
    score === null
      ? t(isEnglish ? 'exam.pane.noReadingLog' : 'exam.pane.noPaperLog')
      : t('exam.pane.avgScoreAttempts', { score, count });
  return (
    <Tap label={t('exam.pane.scores')} onPress={onPress} style={[academyCard(colors), styles.row]}>
      <ChartLine size={19} strokeWidth={2.1} color={colors.blue} />
      <View style={styles.texts}>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{t('exam.pane.scores')}</AcademyText>
        <AcademyText numberOfLines={1} style={[styles.note, { color: colors.ink3 }]}>
          {note}
        </AcademyText>
      </View>
      <ChevronRight size={17} strokeWidth={2.3} color={colors.ink3} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 14.5, lineHeight: 21, fontWeight: '700' },
  note: { fontSize: 12, lineHeight: 17 },
});
