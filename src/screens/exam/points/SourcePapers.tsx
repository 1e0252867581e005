import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { ExamQuestion } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { FileText } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SectionLabel } from '../kit/SectionLabel';
import { StableCard } from '../kit/StableCard';

/** The papers in which an exam point is asked for. */
export function SourcePapers({ questions }: { questions: ExamQuestion[] }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const papers = new Map<string, string>();
  for (const { paperId = '', paperTitle } of questions) {
    if (paperId.trim() && !papers.has(paperId))
      papers.set(paperId, paperTitle?.trim() || t('exam.ps.sourcePaper'));
  }
  if (papers.size === 0) return null;
  return (
    <>
      <SectionLabel title={t('exam.ps.fromPaper')} />
      <StableCard>
        {[...papers].map(([paperId, title]) => (
          <Tap key={paperId} onPress={() => navigate('PaperRunner', { paperId })} style={styles.row}>
            <FileText size={16} strokeWidth={2.2} color={colors.blue} />
            <AcademyText numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
              {title}
            </AcademyText>
            <AcademyText style={[styles.action, { color: colors.accentInk }]}>
              {t('exam.ps.fullPaper')}
            </AcademyText>
          </Tap>
        ))}
      </StableCard>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 13 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  action: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
});
