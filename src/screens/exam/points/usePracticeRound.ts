import { useState } from 'react';
import { useGuestLogin } from '../../../auth/guestLogin';
import { newId } from '../../../core/newId';
import { useSubmitKnowledgePractice } from '../../../core/queries/useExam';
import { useUserId } from '../../../core/queries/useUserId';
import type { ExamKnowledgePointStudy, KnowledgePracticeResult } from '../../../core/records/exam';
import { isSameAnswerKey } from '../../../courses/examQuestions';

const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

/** The answers to an exam point's questions, before and after they are handed in. */
export function usePracticeRound(
  pointId: string,
  { questions = [], variations = [] }: ExamKnowledgePointStudy,
) {
  const [answers, setAnswers] = useState<Record<string, string>>({});
  const [result, setResult] = useState<KnowledgePracticeResult | null>(null);
  const [message, setMessage] = useState('');
  const [runId, setRunId] = useState(newId);
  const isGuest = useUserId() === '';
  const { presentGuestLogin } = useGuestLogin();
  const { mutateAsync, isPending } = useSubmitKnowledgePractice(pointId);

  function select(questionId: string, key: string): void {
    setAnswers((now) => ({ ...now, [questionId]: key }));
    // A new answer begins a new round, even if the last one reached the server and only its verdict was lost.
    setRunId(newId());
    setResult(null);
    setMessage('');
  }
  async function finish(): Promise<void> {
    if (isGuest) {
      presentGuestLogin('academy');
      return;
    }
    setMessage('');
    const official = new Set(questions.map(({ id }) => id));
    const items = Object.entries(answers).map(([questionId, selectedAnswer]) => ({
      questionId,
      source: official.has(questionId) ? ('official' as const) : ('variation' as const),
      selectedAnswer,
    }));
    try {
      setResult(await mutateAsync({ runId, items }));
      setRunId(newId());
    } catch (error) {
      setMessage(messageOf(error));
    }
  }
  return {
    answers,
    result,
    message,
    setMessage,
    select,
    finish,
    isPending,
    answered: Object.keys(answers).length,
    correct: [...questions, ...variations].filter(({ id, correctAnswer }) =>
      isSameAnswerKey(answers[id], correctAnswer),
    ).length,
  };
}
