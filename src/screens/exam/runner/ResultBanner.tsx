import { StyleSheet, View } from 'react-native';
import type { ExamAttemptReview } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight, Target } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { glassCardStrong } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { deriveAttemptScoring, getExamResultMeta } from '../rules/scoring';

interface Props {
  review: ExamAttemptReview;
  /** Above and in place of the usual heading. */
  eyebrow?: string;
  heading?: string;
  /** It leads on. */
  isLink?: boolean;
}

/** The score, and what stands behind it. */
export function ResultBanner({ review, eyebrow, heading, isLink = false }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { scoredQuestions, writingPendingCount, objectiveWrongCount } = deriveAttemptScoring(review);
  const { title, maximumScore } = getExamResultMeta(review, writingPendingCount, t);
  return (
    <View style={[glassCardStrong(colors), styles.card]}>
      <View style={styles.texts}>
        <AcademyText style={[styles.eyebrow, { color: colors.accentInk }]}>
          {eyebrow ?? t('exam.review')}
        </AcademyText>
        <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
          {heading ?? t('exam.reviewReady', { title })}
        </AcademyText>
        {scoredQuestions > 0 && (
          <AcademyText style={[styles.line, { color: colors.ink2 }]}>
            {t('exam.objWrong', { correct: review.correctCount, wrong: objectiveWrongCount })}
          </AcademyText>
        )}
        {writingPendingCount > 0 && (
          <AcademyText style={[styles.line, { color: colors.blueInk }]}>
            {t('exam.writeSaved', { n: writingPendingCount })}
          </AcademyText>
        )}
      </View>
      {scoredQuestions > 0 && (
        <View style={[styles.score, { backgroundColor: colors.accentSoft }]}>
          <Target size={15} strokeWidth={2.2} color={colors.accentInk} />
          <Num style={[styles.points, { color: colors.accentInk }]}>{Math.round(review.score)}</Num>
          <Num style={[styles.most, { color: colors.ink3 }]}>{['/', maximumScore].join(' ')}</Num>
        </View>
      )}
      {isLink && <ChevronRight size={18} strokeWidth={2.3} color={colors.ink3} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  eyebrow: { fontSize: 11.5, lineHeight: 16, fontWeight: '800' },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '800' },
  line: { fontSize: 12.5, lineHeight: 18 },
  score: { minWidth: 84, alignItems: 'center', paddingVertical: 12, paddingHorizontal: 10, borderRadius: 18 },
  points: { fontSize: 30, lineHeight: 38, fontWeight: '800' },
  most: { fontSize: 12 },
});
