import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { inkSurfaceTones } from '../../../lessons/kit/academyTones';
import { DarkPanel } from '../../../lessons/kit/DarkPanel';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { MockReport } from './mockReport';

const UNKNOWN = '—';

/** The score with three figures. A report that counts no right answers is an estimate. */
export function ReportScore({ report }: { report: MockReport }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { correctCount: correct, totalQuestions: total, writingPendingCount: pending = 0 } = report;
  const isCounted = correct !== undefined;
  const { estLevel: est = UNKNOWN, targetLevel: target = UNKNOWN, gap = UNKNOWN, delta } = report;
  const chip = isCounted
    ? t(pending > 0 ? 'exam.objCorrectWrite' : 'exam.correctOf', { correct, total: total ?? UNKNOWN })
    : t('exam.estGap', { est, target, gap });
  const figures = [
    isCounted
      ? { label: t('exam.completionRate'), value: `${report.completionRate ?? 0}%` }
      : { label: t('exam.vsLast'), value: delta === undefined ? UNKNOWN : `+${delta}` },
    { label: t('exam.wrongCount'), value: report.wrongCount ?? UNKNOWN },
    { label: t('exam.duration'), value: report.durationText || UNKNOWN },
  ];
  return (
    <DarkPanel style={styles.panel}>
      <AcademyText style={[styles.small, { color: inkSurfaceTones.faint }]}>
        {t('exam.mockEyebrow')}
      </AcademyText>
      <View style={styles.score}>
        <Num style={[styles.points, { color: colors.onInkSurface }]}>{report.score ?? UNKNOWN}</Num>
        <Num style={[styles.most, { color: inkSurfaceTones.faint }]}>{['/', report.maxScore].join(' ')}</Num>
      </View>
      <View style={[styles.chip, { backgroundColor: inkSurfaceTones.chip }]}>
        <AcademyText style={[styles.chipText, { color: inkSurfaceTones.soft }]}>{chip}</AcademyText>
      </View>
      <View style={[styles.figures, { borderTopColor: inkSurfaceTones.line }]}>
        {figures.map(({ label, value }) => (
          <View key={label} style={styles.figure}>
            <Num style={[styles.value, { color: colors.onInkSurface }]}>{value}</Num>
            <AcademyText style={[styles.small, { color: inkSurfaceTones.faint }]}>{label}</AcademyText>
          </View>
        ))}
      </View>
    </DarkPanel>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 10, paddingVertical: 22 },
  small: { fontSize: 11.5, lineHeight: 16 },
  score: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  points: { fontSize: 54, lineHeight: 64, fontWeight: '800' },
  most: { fontSize: 17 },
  chip: { paddingHorizontal: 13, paddingVertical: 6, borderRadius: 999 },
  chipText: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
  figures: { alignSelf: 'stretch', flexDirection: 'row', marginTop: 6, paddingTop: 14, borderTopWidth: 1 },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
  value: { fontSize: 18, lineHeight: 24, fontWeight: '800' },
});
