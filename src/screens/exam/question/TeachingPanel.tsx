import { StyleSheet, View } from 'react-native';
import type { ExamTeaching } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { GraduationCap } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { normalizeInsight, TEACHING_INSIGHTS } from '../rules/teaching';

const MOST_LINES = 8;

/** Why the answer is what it is. */
export function TeachingPanel({ teaching }: { teaching: ExamTeaching }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const blocks = [
    { title: t('exam.insight.answer'), lines: normalizeInsight(teaching.answerExplanation) },
    ...TEACHING_INSIGHTS.map(([title, field]) => ({
      title: t(title),
      lines: normalizeInsight(teaching[field])
        .slice(0, MOST_LINES)
        .map((line) => `• ${line}`),
    })),
  ].filter(({ lines }) => lines.length > 0);
  if (blocks.length === 0) return null;
  return (
    <View style={[styles.panel, { backgroundColor: colors.glassSoft }]}>
      <View style={styles.head}>
        <GraduationCap size={15} strokeWidth={2.2} color={colors.accentInk} />
        <AcademyText style={[styles.title, { color: colors.accentInk }]}>
          {t('exam.insight.teaching')}
        </AcademyText>
      </View>
      {blocks.map(({ title, lines }) => (
        <InsightBlock key={title} title={title} lines={lines} />
      ))}
    </View>
  );
}

function InsightBlock({ title, lines }: { title: string; lines: string[] }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.block}>
      <AcademyText style={[styles.label, { color: colors.ink3 }]}>{title}</AcademyText>
      {lines.map((line) => (
        <AcademyText key={line} style={[styles.line, { color: colors.ink }]}>
          {line}
        </AcademyText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 12, gap: 10, borderRadius: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  title: { fontSize: 12.5, lineHeight: 18, fontWeight: '800' },
  block: { gap: 3 },
  label: { fontSize: 11.5, lineHeight: 16, fontWeight: '700' },
  line: { fontSize: 13.5, lineHeight: 21 },
});
