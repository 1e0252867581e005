import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useMemo, useState } from 'react';
import { useGuestLogin } from '../../../auth/guestLogin';
import { markExamProgressStale } from '../../../core/queries/examProgress';
import { useExamAttemptReview, useSubmitMockSetAttempt } from '../../../core/queries/useExam';
import { useUserId } from '../../../core/queries/useUserId';
import type { ExamMockSet } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useTimedRun } from '../../../lessons/runner/useTimedRun';
import { useChosenScript } from '../rules/useChosenScript';
import { keepGuestExam, useGuestAnswers } from '../runner/guestExam';

/** One visit to a mock exam. Its answers live as long as the page. */
export function useMockRun({ id: mockSetId, durationMinutes = 0, questions: asked = [] }: ExamMockSet) {
  const client = useQueryClient();
  const userId = useUserId();
  const { t } = useUiLocale();
  const { presentGuestLogin } = useGuestLogin();
  const { mutateAsync: submitAttempt } = useSubmitMockSetAttempt(mockSetId);
  const inScript = useChosenScript();
  const [answers, setAnswers] = useState(useGuestAnswers(mockSetId, userId));
  const answer = useCallback(
    (questionId: string, text: string) => setAnswers((now) => ({ ...now, [questionId]: text })),
    [],
  );

  async function handIn(timeSpentSec: number): Promise<string> {
    if (userId === '') {
      keepGuestExam({ examId: mockSetId, page: { screen: 'MockSet', params: { mockSetId } }, answers });
      presentGuestLogin('academy');
      throw new Error(t('exam.signInToHandIn'));
    }
    const sent = asked.map(({ id }) => ({ questionId: id, selectedAnswer: answers[id] ?? '', timeSpentSec }));
    const { attemptId } = await submitAttempt({ mode: 'exam', answers: sent });
    markExamProgressStale(client);
    return attemptId;
  }
  const run = useTimedRun({ durationSec: durationMinutes * 60, handIn });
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
    run,
    answers,
    answer,
    review,
    reviewRead,
    questions,
    reviewAnswers,
    doneCount: questions.filter(({ id }) => answers[id]).length,
  };
}
