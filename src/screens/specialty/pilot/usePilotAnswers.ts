import { useState } from 'react';
import { academyProgress } from '../../../core/academyProgress';
import {
  readThaiPilotAnswers,
  saveThaiPilotAnswers,
  type ThaiPilotAnswers,
} from '../../../courses/thaiPilot/answers';
import type { ThaiPilotPackage, ThaiPilotQuestion } from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { toast } from '../../../ui/toasts';

/** The answers to a set of questions, kept on the device one by one. */
export function usePilotAnswers(
  pilot: ThaiPilotPackage,
  set: string,
  questions: readonly ThaiPilotQuestion[],
) {
  const { t } = useUiLocale();
  const [learner] = useState(() => academyProgress.identity);
  const [answers, setAnswers] = useState(() => readThaiPilotAnswers(pilot, set, questions));
  /** Raised with every new start, so that each card forgets what was selected. */
  const [attempt, setAttempt] = useState(0);

  /** False when another learner has signed in, or when the device could not store the answers. */
  const keep = (next: ThaiPilotAnswers): boolean => {
    if (academyProgress.identity !== learner) return false;
    if (!saveThaiPilotAnswers(pilot, set, next)) {
      toast.error(t('profile.saveFailed'));
      return false;
    }
    setAnswers(next);
    return true;
  };
  return {
    answers,
    attempt,
    answered: questions.filter(({ id }) => answers[id]).length,
    correct: questions.filter(({ id, answerID }) => answers[id] === answerID).length,
    total: questions.length,
    /** Returns the new answers, or null when they could not be stored. */
    submit: (questionId: string, option: string): ThaiPilotAnswers | null => {
      // Read from the device, because another tab may have answered more.
      const next = { ...readThaiPilotAnswers(pilot, set, questions), [questionId]: option };
      return keep(next) ? next : null;
    },
    restart: (): boolean => {
      if (!keep({})) return false;
      setAttempt(attempt + 1);
      return true;
    },
  };
}

export type PilotAnswers = ReturnType<typeof usePilotAnswers>;
