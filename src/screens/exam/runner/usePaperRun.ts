import { useMemo, useState } from 'react';
import type { Answers } from '../../../core/exams/examRun';
import { useSubmitAttempt } from '../../../core/queries/useExam';
import { useUserId } from '../../../core/queries/useUserId';
import type { ExamPaper, ExamQuestion } from '../../../core/records/exam';
import { spread } from '../../../core/spread';
import { isListeningQuestion, isSameAnswerKey, isWritingQuestion } from '../../../courses/examQuestions';
import { openQuestions } from '../question/lacksRecording';
import { recordTopikExamDrillProgress } from '../rules/drillProgress';
import { drillSeconds, questionsByDrillIds } from '../rules/drills';
import { groupQuestions } from '../rules/questionGroups';
import { paperSeconds } from '../rules/scoring';
import { useChosenScript } from '../rules/useChosenScript';
import { useExamRun } from './useExamRun';

/** The part of a paper that a drill asks: questions of one skill. */
export interface Drill {
  skill?: string;
  questionIds?: string[];
}

/** The questions that this run asks, in the script of the learner's choice. */
function useRunQuestions(paper: ExamPaper, all: ExamQuestion[], { skill, questionIds }: Drill) {
  const inScript = useChosenScript();
  const [choice, setChoice] = useState(skill === 'listening' ? true : undefined);
  const isListeningShown = choice ?? false;
  const questions = useMemo(() => {
    const asked = skill && questionIds?.length ? questionsByDrillIds(all, skill, questionIds) : all;
    return asked.map(inScript);
  }, [all, skill, questionIds, inScript]);
  const withoutListening = useMemo(
    () =>
      questions.filter(
        (question) =>
          !isListeningQuestion(
            question,
            paper.sections?.find(({ id }) => id === question.sectionId),
          ),
      ),
    [questions, paper],
  );
  const visible = isListeningShown ? questions : withoutListening;
  const groups = useMemo(() => groupQuestions(visible, paper.sections), [visible, paper]);
  return {
    questions,
    visible,
    groups,
    listening: {
      isShown: isListeningShown,
      count: questions.length - withoutListening.length,
      isChosen: choice !== undefined,
      toggle: () => setChoice(!isListeningShown),
    },
  };
}

/** One visit to a paper: its questions, the answers, the clock, and handing in. */
export function usePaperRun(paper: ExamPaper, all: ExamQuestion[], drill: Drill, openedAttempt?: string) {
  const userId = useUserId();
  const { mutateAsync: submitAttempt } = useSubmitAttempt(paper.id);
  const questionsAsked = useRunQuestions(paper, all, drill);
  const { questions, visible, groups, listening } = questionsAsked;
  const { skill, questionIds } = drill;
  const durationSec = skill ? drillSeconds(skill, questions.length) : paperSeconds(paper);

  /** Answers to what was heard on an earlier visit or another device would be hidden, and not handed in. */
  const askedWith = (given: Answers) => {
    const isHidden = (question: ExamQuestion) => given[question.id] && !visible.includes(question);
    return !listening.isChosen && questions.some(isHidden) ? questions : visible;
  };

  const { run, answers, stored, answer, isSaved } = useExamRun({
    // A drill is handed in separately, while its paper may be half finished. A drill with other questions is another
    // one, so the time left for ten questions is not used for twenty.
    target: skill
      ? {
          targetType: 'drill',
          targetId: `${paper.id}:${skill}:${spread(`${questionIds}`)}`,
          mode: 'practice',
        }
      : { targetType: 'paper', targetId: paper.id, mode: 'practice' },
    page: { screen: 'PaperRunner', params: { paperId: paper.id, ...drill } },
    durationSec,
    askedWith,
    openedAttempt,
    submit: (submission) =>
      submitAttempt({ mode: 'practice', ...(skill && { isDrill: true }), ...submission }),
    onAccepted(given) {
      if (!skill) return;
      const missed = visible.filter(
        ({ id, correctAnswer }) => correctAnswer && !isSameAnswerKey(given[id], correctAnswer),
      );
      recordTopikExamDrillProgress(
        { userId, examLevel: paper.examLevel, skill },
        visible.map(({ id }) => id),
        missed.map(({ id }) => id),
      );
    },
  });

  if (askedWith(stored) !== visible) listening.toggle();

  const hasFeedback = run.remainingSec === null;
  const grades = useMemo(() => {
    const judged = hasFeedback
      ? visible.filter(
          (question) => answers[question.id] && question.correctAnswer && !isWritingQuestion(question),
        )
      : [];
    return new Map(judged.map(({ id, correctAnswer }) => [id, isSameAnswerKey(answers[id], correctAnswer)]));
  }, [hasFeedback, visible, answers]);

  const open = openQuestions(
    groups.flatMap((group) => group.questions),
    answers,
  );

  return {
    ...questionsAsked,
    isDrill: skill !== undefined,
    durationSec,
    run,
    answers,
    answer,
    grades,
    hasFeedback,
    isSaved,
    doneCount: visible.filter(({ id }) => answers[id]).length,
    restoredCount: questions.filter(({ id }) => stored[id]).length,
    firstOpen: open[0],
    openCount: open.length,
  };
}

export type PaperRun = ReturnType<typeof usePaperRun>;
