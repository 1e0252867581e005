import { StyleSheet, View } from 'react-native';
import type { ExamAttemptReview } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { glassCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SectionLabel } from '../kit/SectionLabel';
import { deriveAttemptScoring, getExamResultMeta } from '../rules/scoring';

/** What a whole TOPIK paper would bring in the real exam. */
export function TopikEstimateCard({ review }: { review: ExamAttemptReview }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { writingPendingCount: pending } = deriveAttemptScoring(review);
  const { title, maximumScore } = getExamResultMeta(review, pending, t);
  const { estimatedLevel, listeningScore = 0, readingScore = 0 } = review;
  const level =
    estimatedLevel === 'below_1' ? t('exam.belowN1') : t('exam.mockLevel', { level: estimatedLevel || '—' });
  const score = `${Math.round(review.score)} / ${maximumScore}`;
  return (
    <View style={[glassCard(colors), styles.card]}>
      <SectionLabel title={t('exam.mockEstimate', { title })} />
      <AcademyText style={[styles.score, { color: colors.ink }]}>
        {score + (pending > 0 ? t('exam.objectiveOnly') : ` · ${level}`)}
      </AcademyText>
      <AcademyText style={[styles.line, { color: colors.ink2 }]}>
        {t('exam.listenReadScore', { listen: Math.round(listeningScore), read: Math.round(readingScore) })}
      </AcademyText>
      <AcademyText style={[styles.line, { color: colors.amberInk }]}>
        {pending > 0 ? t('exam.writeUnscored', { n: pending, title }) : t('exam.practiceOnly')}
      </AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 6 },
  score: { fontSize: 19, lineHeight: 27, fontWeight: '800' },
  line: { fontSize: 12.5, lineHeight: 18 },
});
