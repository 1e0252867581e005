import type { ExamAttemptReview } from '../../../core/records/exam';
import type { AcademyRoutes } from '../../../core/routes';
import type { Translate } from '../../../i18n/uiLocale';
import { deriveAttemptScoring, getExamResultMeta } from '../rules/scoring';
import { skillName } from '../rules/skillNames';

export type MockReport = NonNullable<AcademyRoutes['MockResult']>;
export type ReportSection = NonNullable<MockReport['sections']>[number];

export function sectionName({ key, label }: ReportSection, t: Translate): string {
  const name = skillName(key);
  return name ? t(name) : label;
}

/** As "1h 2m". */
export function timeText(seconds: number): string {
  const minutes = Math.round(seconds / 60);
  const hours = Math.floor(minutes / 60);
  return hours > 0 ? `${hours}h ${minutes % 60}m` : `${minutes}m`;
}

/** What the report shows of a mock exam. */
export function mockReport(review: ExamAttemptReview, t: Translate): MockReport {
  const { scoredQuestions, writingPendingCount, objectiveWrongCount } = deriveAttemptScoring(review);
  const { title, maximumScore } = getExamResultMeta(review, writingPendingCount, t);
  const answered = review.answers.filter(({ selectedAnswer }) => selectedAnswer).length;
  return {
    title: t('exam.mockResultNamed', { title }),
    score: Math.round(review.score),
    maxScore: maximumScore,
    correctCount: review.correctCount,
    totalQuestions: scoredQuestions,
    wrongCount: objectiveWrongCount,
    writingPendingCount,
    completionRate: review.totalQuestions > 0 ? Math.round((answered / review.totalQuestions) * 100) : 0,
    durationText: timeText(Math.max(0, ...review.answers.map(({ timeSpentSec = 0 }) => timeSpentSec))),
    sections: [],
  };
}
