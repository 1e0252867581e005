import { StyleSheet, View } from 'react-native';
import type { ExamKnowledgePointStudy } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LearningText } from '../../../lessons/kit/LearningText';
import { AcademyText } from '../../../ui/AcademyText';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StableCard } from '../kit/StableCard';
import { pointTeaching, type TeachingExample } from './pointTeaching';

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
        ground={colors.redSoft}
      />
      <ExamExplanationBlock
        label={t('exam.ps.memory')}
        texts={teaching.memoryTip ? [teaching.memoryTip] : []}
        ground={tint(colors.accent, '14')}
      />
    </StableCard>
  );
}

function ExamExampleList({ examples }: { examples: TeachingExample[] }) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  if (examples.length === 0) return null;
  return (
    <View style={styles.block}>
      <AcademyText style={[styles.label, { color: colors.ink3 }]}>{t('exam.ps.examples')}</AcademyText>
      {examples.map(({ original, translation }) => (
        <View key={original + translation} style={styles.example}>
          {original ? (
            <LearningText style={[styles.text, { fontFamily: fonts.contentMedium }]}>{original}</LearningText>
          ) : null}
          {translation ? (
            <AcademyText style={[styles.small, { color: colors.ink3 }]}>{translation}</AcademyText>
          ) : null}
        </View>
      ))}
    </View>
  );
}

function ExamExplanationBlock({ label, texts, ground }: { label: string; texts: string[]; ground?: string }) {
  const { colors } = useAppTheme();
  if (texts.length === 0) return null;
  return (
    <View style={[styles.block, ground !== undefined && [styles.washed, { backgroundColor: ground }]]}>
      <AcademyText style={[styles.label, { color: colors.ink3 }]}>{label}</AcademyText>
      {texts.map((text) => (
        <AcademyText key={text} style={[styles.text, { color: colors.ink }]}>
          {text}
        </AcademyText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 15, gap: 13 },
  block: { gap: 4 },
  washed: { padding: 11, borderRadius: 12 },
  label: { fontSize: 11.5, lineHeight: 16, fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 22 },
  small: { fontSize: 12.5, lineHeight: 18 },
  example: { gap: 1, paddingVertical: 2 },
});
