import { useMemo } from 'react';
import { useExamAttemptReview, useSubmitMockSetAttempt } from '../../../core/queries/useExam';
import type { ExamMockSet } from '../../../core/records/exam';
import { openQuestions } from '../question/lacksRecording';
import { useChosenScript } from '../rules/useChosenScript';
import { useExamRun } from '../runner/useExamRun';

/** One visit to a mock exam, and what came of it. */
export function useMockRun({ id: mockSetId, durationMinutes = 0, questions: asked = [] }: ExamMockSet) {
  const { mutateAsync: submitAttempt } = useSubmitMockSetAttempt(mockSetId);
  const inScript = useChosenScript();
  const visit = useExamRun({
    target: { targetType: 'mock_set', targetId: mockSetId, mode: 'exam' },
    page: { screen: 'MockSet', params: { mockSetId } },
    durationSec: durationMinutes * 60,
    askedWith: () => asked,
    submit: (submission) => submitAttempt({ mode: 'exam', ...submission }),
  });
  const { run, answers, stored } = visit;
  const reviewRead = useExamAttemptReview(run.attemptId ?? '');
  const review = reviewRead.data;

  const { questions, reviewAnswers } = useMemo(() => {
    const judged = review?.answers.map((one) => ({ ...one, question: inScript(one.question) }));
    return {
      questions: judged?.map(({ question }) => question) ?? asked.map(inScript),
      reviewAnswers: judged && new Map(judged.map((one) => [one.question.id, one])),
    };
  }, [review, asked, inScript]);
  return {
    ...visit,
    review,
    reviewRead,
    questions,
    reviewAnswers,
    doneCount: questions.filter(({ id }) => answers[id]).length,
    openCount: openQuestions(questions, answers).length,
    restoredCount: questions.filter(({ id }) => stored[id]).length,
  };
}
