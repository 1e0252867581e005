import type { ExamAttemptPage, ExamAttemptReview, ExamAttemptSummary } from '../../../src/core/records/exam';
import type { Call } from '../../call';
import { examLibrary, findExam, type Paper } from '../../content/examPapers';
import { textIn } from '../../content/localized';
import { pageOf } from '../../lists';
import { Refusal } from '../../refusal';
import { type Attempt, attemptsOf, isWhole } from '../../study/examAttempts';
import { paperRecord } from './papers';
import { pointRef } from './points';
import { questionRecord } from './questionRecord';
import { scoreOf } from './score';

const noSuchAttempt = () => new Refusal(404, { zh: '找不到这次作答', en: 'We can’t find this attempt' });

export interface Taken {
  id: string;
  attempt: Attempt;
  exam: Paper;
}

/** A learner's attempts in the language, the newest first. */
export function takenBy({ learner, language }: Call): Taken[] {
  return attemptsOf(learner.id)
    .all()
    .flatMap(([id, attempt]) => {
      const exam = attempt.language === language && findExam(language, attempt.examId);
      return exam ? [{ id, attempt, exam }] : [];
    })
    .reverse();
}

/** The paper that a mock exam belongs to. */
const paperOf = (exam: Paper): Paper => findExam(exam.language, exam.file.paper ?? '') ?? exam;

export function summaryOf({ id, attempt, exam }: Taken, call: Call): ExamAttemptSummary {
  const paper = paperRecord(paperOf(exam), call);
  const { score, maximumScore, correctCount, scoredQuestions } = scoreOf(exam, attempt);
  return {
    attemptId: id,
    paperId: paper.id,
    title: textIn(exam.file.title, call.locale),
    score,
    maximumScore,
    correctCount,
    // Without written answers: nobody has scored them.
    totalQuestions: scoredQuestions,
    contentKind: isWhole(exam, attempt) ? exam.file.contentKind : 'skill_drill',
    sourceType: paper.sourceType,
    targetType: exam.isMock ? 'mock_set' : 'paper',
    submittedAt: new Date(attempt.at).toISOString(),
    languageCode: paper.languageCode,
    examFamily: paper.examFamily,
    examLevel: paper.examLevel,
  };
}

export function list(call: Call): ExamAttemptPage {
  const all = takenBy(call);
  return { list: pageOf(all, call.input, 20).items.map((one) => summaryOf(one, call)), total: all.length };
}

export function review(call: Call): ExamAttemptReview {
  const attempt = attemptsOf(call.learner.id).get(call.input.text('id'));
  const exam = attempt && findExam(attempt.language, attempt.examId);
  if (!exam) throw noSuchAttempt();
  const reader = { ...call, language: exam.language };
  const { points } = examLibrary(exam.language);
  const verdicts = new Map(attempt.answers.map((answer) => [answer.questionId, answer]));
  const answers = exam.questions.flatMap((question) => {
    const verdict = verdicts.get(question.id);
    if (!verdict) return [];
    const { selectedAnswer, isCorrect, timeSpentSec } = verdict;
    const knowledgePoints = question.points.flatMap((id, i) => {
      const point = points.find((one) => one.id === id);
      return point ? [{ ...pointRef(point, call), isPrimary: i === 0 }] : [];
    });
    return [
      {
        question: questionRecord(question, reader, 'all'),
        selectedAnswer,
        isCorrect,
        timeSpentSec,
        knowledgePoints,
      },
    ];
  });
  return {
    // Learners look for a mock exam under its own title.
    paper: { ...paperRecord(paperOf(exam), call), title: textIn(exam.file.title, call.locale) },
    answers,
    totalQuestions: answers.length,
    ...scoreOf(exam, attempt),
  };
}
