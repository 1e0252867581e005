import { StyleSheet } from 'react-native';
import type { ExamKnowledgePointStudy } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamExampleList } from '../kit/ExamExampleList';
import { ExamExplanationBlock } from '../kit/ExamExplanationBlock';
import { StableCard } from '../kit/StableCard';
import { pointTeaching } from './pointTeaching';

/** Everything that is taught about an exam point. */
export function TeachingCard({ point }: { point: ExamKnowledgePointStudy }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const teaching = pointTeaching(point);
  const formation = point.formationText?.trim();
  return (
    <StableCard strong style={styles.card}>
      <AcademyText style={[styles.text, { color: colors.ink }]}>
        {teaching.explanation || t('exam.ps.noTeach')}
      </AcademyText>
      <ExamExplanationBlock label={t('exam.ps.formation')} texts={formation ? [formation] : []} />
      <ExamExplanationBlock
        label={t('exam.ps.usage')}
        texts={teaching.usageNotes.map((note, i) => `${i + 1}. ${note}`)}
      />
      <ExamExampleList examples={teaching.examples} />
      <ExamExplanationBlock label={t('exam.ps.confusable')} texts={teaching.comparisons} />
      <ExamExplanationBlock
        label={t('exam.ps.commonError')}
        texts={teaching.commonMistakes.map((mistake) => `✕ ${mistake}`)}
        tone={colors.redSoft}
      />
      <ExamExplanationBlock
        label={t('exam.ps.memory')}
        texts={teaching.memoryTip ? [teaching.memoryTip] : []}
        tone={tint(colors.accent, '14')}
      />
    </StableCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: 15, gap: 13 },
  text: { fontSize: 14, lineHeight: 22 },
});
