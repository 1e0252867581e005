import type {
  ExamReviewItem,
  ExamReviewQueue,
  ExamReviewSummary,
  KnowledgeReviewResult,
} from '../../../src/core/records/exam';
import type { Call } from '../../call';
import type { Point, Question } from '../../content/examPapers';
import { answersIn } from './answersIn';
import { isRight } from './attempts';
import { duePoints, reviewed } from './pointProgress';
import { askableOf, pointIn, pointRef, questionOfPaper } from './points';
import { answerOnce } from './rounds';
import { keepVerdicts, verdictsOf } from './verdicts';

/** A review is short: the questions that were missed last time come first. */
const QUESTIONS = 3;

function reviewQuestions(point: Point, { learner, language }: Call): Question[] {
  const verdicts = verdictsOf(learner.id, language);
  const wasMissed = ({ id }: Question) => verdicts.get(id)?.isCorrect === false;
  const all = askableOf(point);
  return [...all.filter(wasMissed), ...all.filter((question) => !wasMissed(question))].slice(0, QUESTIONS);
}

export function queue(call: Call): ExamReviewQueue | ExamReviewSummary {
  const due = duePoints(call, call.learner.id);
  if (call.input.flag('summaryOnly')) {
    const byCategory: Record<string, number> = {};
    for (const { category } of due) byCategory[category] = (byCategory[category] ?? 0) + 1;
    return { dueCount: due.length, byCategory };
  }
  const items = due.map(
    (point): ExamReviewItem => ({
      knowledgePoint: pointRef(point, call),
      questions: reviewQuestions(point, call).map((question) => questionOfPaper(question, call)),
    }),
  );
  return { items, dueCount: due.length };
}

export function submit(call: Call): KnowledgeReviewResult {
  const point = pointIn(call);
  return answerOnce(call, point.id, () => {
    const graded = answersIn(call, 'items', askableOf(point)).map(({ question, selectedAnswer }) => ({
      question,
      isCorrect: isRight(question, selectedAnswer),
    }));
    const verdicts = graded.map(({ isCorrect }) => isCorrect);
    const { passed, intervalDays, change } = reviewed(call, point.id, verdicts);
    return { reply: { passed, intervalDays }, changes: [change, ...keepVerdicts(call, graded)] };
  });
}
