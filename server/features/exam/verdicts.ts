import type { LanguageCode } from '../../../src/core/language';
import type { ExamWeakWord } from '../../../src/core/records/exam';
import type { Call } from '../../call';
import { findExamQuestion, type Question } from '../../content/examPapers';
import { type Change, collection } from '../../records';
import { vocabularyOf } from './questionRecord';

export interface GradedQuestion {
  question: Question;
  isCorrect: boolean;
}

interface Verdict {
  isCorrect: boolean;
  at: number;
}

/** The newest verdict on each question, wherever it was answered. */
export const verdictsOf = (learnerId: string, language: LanguageCode) =>
  collection<Verdict>(`exam-verdicts/${learnerId}/${language}`);

export function keepVerdicts({ learner, language, now }: Call, graded: GradedQuestion[]): Change[] {
  const verdicts = verdictsOf(learner.id, language);
  return graded.map(({ question, isCorrect }) => verdicts.put(question.id, { isCorrect, at: now }));
}

/** The words of all questions that were missed last time, the latest first, each once. */
export function weakWords(call: Call): ExamWeakWord[] {
  const { learner, language } = call;
  const missed = verdictsOf(learner.id, language)
    .all()
    .filter(([, { isCorrect }]) => !isCorrect)
    .sort(([, a], [, b]) => b.at - a.at);
  const words = new Map<string, ExamWeakWord>();
  for (const [id] of missed) {
    const question = findExamQuestion(language, id);
    const found = question ? vocabularyOf(question, call) : [];
    for (const [i, { term }] of (question?.words ?? []).entries()) {
      const word = found[i];
      if (word && !words.has(term)) words.set(term, word);
    }
  }
  return [...words.values()];
}
