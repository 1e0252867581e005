import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ExamMockSet } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { appAlert } from '../../../ui/alerts';
import { useBackKey } from '../../../ui/layers/useBackKey';
import { Tap } from '../../../ui/Tap';
import { useGoBack } from '../../../ui/useGoBack';
import { ExamInlineError } from '../kit/ExamInlineError';
import { AnswerGrid } from '../question/AnswerGrid';
import { QuestionList } from '../question/QuestionList';
import { RunnerFrame } from '../question/RunnerFrame';
import { SectionEstimate } from '../question/SectionEstimate';
import { useQuestionPlaces } from '../question/useQuestionPlaces';
import { ResultBanner } from '../runner/ResultBanner';
import { ReviewPending } from '../runner/ReviewPending';
import { MockPanel } from './MockPanel';
import { mockReport } from './mockReport';
import { useMockRun } from './useMockRun';

/** A mock exam, and after it the same questions with their verdicts. */
export function MockPage({ mockSet }: { mockSet: ExamMockSet }) {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const goBack = useGoBack();
  const places = useQuestionPlaces();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const { run, answers, answer, review, reviewRead, questions, reviewAnswers, doneCount } =
    useMockRun(mockSet);
  const groups = useMemo(
    () => [
      {
        sectionId: mockSet.id,
        section: { id: mockSet.id, title: t('exam.mockAnswering') },
        questions,
      },
    ],
    [mockSet.id, questions, t],
  );
  // The answers go with the page, unlike those of a paper.
  const hasUnsent = run.attemptId === null && doneCount > 0;
  function leave(): boolean {
    if (hasUnsent) {
      appAlert(t('exam.leaveQuiz'), t('exam.leaveMock'), [
        { text: t('exam.keepAnswering'), style: 'cancel' },
        { text: t('exam.leave'), style: 'destructive', onPress: goBack },
      ]);
    } else goBack();
    return true;
  }
  useBackKey(leave, hasUnsent);
  const isWaiting = run.attemptId !== null && !review;
  const total = questions.length;

  return (
    <RunnerFrame
      places={places}
      remainingSeconds={run.attemptId === null ? run.remainingSec : null}
      done={review ? review.answers.length : doneCount}
      total={total}
      onClose={leave}
      onQuestionMap={isWaiting ? undefined : () => setSheetOpen(true)}
      footer={run.error && <ExamInlineError message={run.error} />}
    >
      {isWaiting && (
        <ReviewPending isLoading={reviewRead.isFetching} onRetry={() => void reviewRead.refetch()} />
      )}
      {review && (
        <>
          <Tap label={t('exam.viewReport')} onPress={() => navigate('MockResult', mockReport(review, t))}>
            <ResultBanner
              review={review}
              eyebrow={t('exam.mockReview')}
              heading={t('exam.viewReport')}
              isLink
            />
          </Tap>
          <SectionEstimate
            answers={review.answers}
            examFamily={review.paper.examFamily}
            examLevel={review.paper.examLevel}
          />
        </>
      )}
      {run.attemptId === null && (
        <MockPanel
          mockSet={mockSet}
          done={doneCount}
          total={total}
          isTimed={run.mode === 'timed'}
          isSubmitting={run.isSubmitting}
          onTimed={run.startTimed}
          onSubmit={run.submit}
        />
      )}
      {!isWaiting && (
        <QuestionList
          groups={groups}
          answers={answers}
          reviewAnswers={reviewAnswers}
          disabled={run.isSubmitting || review !== undefined}
          onSelect={answer}
          onPlace={places.place}
        />
      )}
      <AppSheet
        open={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        heightPercent={56}
        title={t('exam.sheetMeta', { n: total })}
        subtitle={t('exam.mapHint')}
        closeAccessibilityLabel={t('exam.closeSheet')}
      >
        <ScrollView contentContainerStyle={styles.sheet}>
          <AnswerGrid
            questions={questions.map((question, i) => ({
              question,
              number: question.questionNumber || i + 1,
            }))}
            answers={answers}
            reviewAnswers={reviewAnswers}
            onJump={(id) => {
              setSheetOpen(false);
              places.jumpTo(id);
            }}
          />
        </ScrollView>
      </AppSheet>
    </RunnerFrame>
  );
}

const styles = StyleSheet.create({ sheet: { paddingHorizontal: 18, paddingBottom: 24 } });
