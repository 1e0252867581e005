import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ExamMockSet } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useAcademyContent } from '../../../ui/AcademyText';
import { AppSheet } from '../../../ui/AppSheet';
import { usePageName } from '../../../ui/pageName';
import { ExamProminentButton } from '../kit/ExamProminentButton';
import { AnswerGrid } from '../question/AnswerGrid';
import { JlptScoreEstimate } from '../question/JlptScoreEstimate';
import { QuestionList } from '../question/QuestionList';
import { useQuestionPlaces } from '../question/useQuestionPlaces';
import { RestoredNotice } from '../runner/RestoredNotice';
import { ResultBanner } from '../runner/ResultBanner';
import { ReviewPending } from '../runner/ReviewPending';
import { RunNotice } from '../runner/RunNotice';
import { RunnerFrame } from '../runner/RunnerFrame';
import { useExamDialogs } from '../runner/useExamDialogs';
import { MockPanel } from './MockPanel';
import { mockReport } from './mockReport';
import { useMockRun } from './useMockRun';

/** A mock exam, and after it the same questions with their verdicts. */
export function MockPage({ mockSet }: { mockSet: ExamMockSet }) {
  const { t } = useUiLocale();
  usePageName(useAcademyContent()(mockSet.title));
  const { navigate } = useNavigation();
  const places = useQuestionPlaces();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const visit = useMockRun(mockSet);
  const { run, answers, answer, review, reviewRead, questions, reviewAnswers, doneCount } = visit;
  const total = doneCount + visit.openCount;
  const { confirmExit, handIn } = useExamDialogs({ ...visit, total, closeSheet: () => setSheetOpen(false) });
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
  const study = useCallback((kpId: string) => navigate('ExamStudy', { kpId }), [navigate]);
  const isWaiting = run.attemptId !== null && !review;
  function openReport(): void {
    if (review) navigate('MockResult', mockReport(review, t));
  }

  return (
    <RunnerFrame
      // The new key makes the results begin at their top.
      key={isWaiting ? 'pending' : review ? 'results' : 'questions'}
      places={places}
      questions={questions}
      remainingSeconds={run.attemptId === null ? run.remainingSec : null}
      done={review ? review.answers.length : doneCount}
      total={total}
      onClose={confirmExit}
      onQuestionMap={isWaiting ? undefined : () => setSheetOpen(true)}
      footer={
        (run.error || run.isTimeUp) && (
          <>
            <RunNotice run={run} />
            {run.isTimeUp && (
              <ExamProminentButton
                label={t('exam.submitMock')}
                height={48}
                enabled
                busy={run.isSubmitting}
                onPress={handIn}
              />
            )}
          </>
        )
      }
    >
      {isWaiting && (
        <ReviewPending isLoading={reviewRead.isFetching} onRetry={() => void reviewRead.refetch()} />
      )}
      {review && (
        <>
          <ResultBanner review={review} onReport={openReport} />
          <JlptScoreEstimate
            answers={review.answers}
            examFamily={review.paper.examFamily}
            examLevel={review.paper.examLevel}
          />
        </>
      )}
      {run.attemptId === null && (
        <>
          <RestoredNotice count={visit.restoredCount} />
          <MockPanel
            mockSet={mockSet}
            done={doneCount}
            total={total}
            isTimed={run.remainingSec !== null}
            isSubmitting={run.isSubmitting}
            onTimed={run.startTimed}
            onSubmit={handIn}
          />
        </>
      )}
      {!isWaiting && (
        <QuestionList
          groups={groups}
          answers={answers}
          reviewAnswers={reviewAnswers}
          disabled={run.isSubmitting || run.isTimeUp || review !== undefined}
          onSelect={answer}
          onStudy={study}
          onPlace={places.place}
        />
      )}
      <AppSheet
        open={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        heightPercent={56}
        title={t('exam.sheetMeta', { n: questions.length })}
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
            reviewAnswerMap={reviewAnswers}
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
