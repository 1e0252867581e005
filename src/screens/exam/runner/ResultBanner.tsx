import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ExamAttemptReview } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { announce } from '../../../platform/announce';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight, Target } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { glassCardStrong } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { deriveAttemptScoring, getExamResultMeta } from '../rules/scoring';

interface Props {
  review: ExamAttemptReview;
  /** Opens the report of a mock exam. */
  onReport?: () => void;
}

/** The score, and what stands behind it. */
export function ResultBanner({ review, onReport }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { scoredQuestions, writingPendingCount, objectiveWrongCount } = deriveAttemptScoring(review);
  const { title, maximumScore } = getExamResultMeta(review, writingPendingCount, t);
  const points = Math.round(review.score);
  const outcome =
    scoredQuestions > 0
      ? t('exam.objWrong', { correct: review.correctCount, wrong: objectiveWrongCount })
      : '';
  const pending = writingPendingCount > 0 ? t('exam.writeSaved', { n: writingPendingCount }) : '';
  const heading = onReport ? t('exam.viewReport') : t('exam.reviewReady', { title });
  const figures = [outcome, pending, outcome && `${points} / ${maximumScore}`].filter(Boolean).join(' ');
  const heard = onReport ? figures : `${heading} ${figures}`;
  useEffect(() => announce(heard), [heard]);
  const card = (
    <View style={[glassCardStrong(colors), styles.card]}>
      <View style={styles.texts}>
        <AcademyText style={[styles.eyebrow, { color: colors.accentInk }]}>
          {t(onReport ? 'exam.mockReview' : 'exam.review')}
        </AcademyText>
        <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
          {heading}
        </AcademyText>
        {outcome ? <AcademyText style={[styles.line, { color: colors.ink2 }]}>{outcome}</AcademyText> : null}
        {pending ? (
          <AcademyText style={[styles.line, { color: colors.blueInk }]}>{pending}</AcademyText>
        ) : null}
      </View>
      {outcome !== '' && (
        <View style={[styles.score, { backgroundColor: colors.accentSoft }]}>
          <Target size={15} strokeWidth={2.2} color={colors.accentInk} />
          <Num style={[styles.points, { color: colors.accentInk }]}>{points}</Num>
          <Num style={[styles.most, { color: colors.ink3 }]}>{['/', maximumScore].join(' ')}</Num>
        </View>
      )}
      {onReport && <ChevronRight size={18} strokeWidth={2.3} color={colors.ink3} />}
    </View>
  );
  return onReport ? (
    <Tap label={t('exam.viewReport')} value={figures} onPress={onReport}>
      {card}
    </Tap>
  ) : (
    card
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
