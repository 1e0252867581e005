import { useQueryClient } from '@tanstack/react-query';
import { useMemo, useRef, useState } from 'react';
import { useGuestLogin } from '../../../auth/guestLogin';
import { markExamProgressStale } from '../../../core/queries/examProgress';
import { useSubmitAttempt } from '../../../core/queries/useExam';
import { useUserId } from '../../../core/queries/useUserId';
import type { ExamPaper, ExamQuestion } from '../../../core/records/exam';
import { isListeningQuestion, isSameAnswerKey, isWritingQuestion } from '../../../courses/examQuestions';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useTimedRun } from '../../../lessons/runner/useTimedRun';
import { lacksRecording } from '../question/lacksRecording';
import { recordDrill } from '../rules/drillProgress';
import { questionsByDrillIds } from '../rules/drills';
import { groupQuestions } from '../rules/questionGroups';
import { paperSeconds } from '../rules/scoring';
import { useChosenScript } from '../rules/useChosenScript';
import { keepGuestExam, useGuestAnswers } from './guestExam';
import { type RunState, useDraftAnswers } from './useDraftAnswers';

/** The questions of one skill that a drill has taken out of a paper. */
export interface Drill {
  skill?: string;
  questionIds?: string[];
}

/** The questions that this run asks, in the script of the learner's choice. */
function useRunQuestions(paper: ExamPaper, all: ExamQuestion[], { skill, questionIds }: Drill) {
  const inScript = useChosenScript();
  const [isListeningShown, setListeningShown] = useState(skill === 'listening');
  const questions = useMemo(() => {
    const asked = skill && questionIds?.length ? questionsByDrillIds(all, skill, questionIds) : all;
    return asked.map(inScript);
  }, [all, skill, questionIds, inScript]);
  const silent = useMemo(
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
  const visible = isListeningShown ? questions : silent;
  const groups = useMemo(() => groupQuestions(visible, paper.sections), [visible, paper]);
  return {
    questions,
    visible,
    groups,
    listening: {
      isShown: isListeningShown,
      count: questions.length - silent.length,
      toggle: () => setListeningShown((isShown) => !isShown),
    },
  };
}

/** One visit to a paper: its questions, the answers, the clock, and handing in. */
export function usePaperRun(paper: ExamPaper, all: ExamQuestion[], drill: Drill, openedAttempt?: string) {
  const client = useQueryClient();
  const userId = useUserId();
  const { t } = useUiLocale();
  const { presentGuestLogin } = useGuestLogin();
  const { mutateAsync: submitAttempt } = useSubmitAttempt(paper.id);
  const asked = useRunQuestions(paper, all, drill);
  const { questions, visible, groups } = asked;

  const state = useRef<RunState>({ remainingSeconds: null, startedAt: '' });
  const isKept = userId !== '' && questions.length > 0 && !openedAttempt;
  const given = useGuestAnswers(paper.id, userId);
  const { answers, stored, answer, isSaved, handedIn } = useDraftAnswers(paper.id, isKept, state, given);

  async function handIn(timeSpentSec: number): Promise<string> {
    if (userId === '') {
      const page = { screen: 'PaperRunner', params: { paperId: paper.id, ...drill } } as const;
      keepGuestExam({ examId: paper.id, page, answers });
      presentGuestLogin('academy');
      throw new Error(t('exam.signInToHandIn'));
    }
    const sent = visible.map(({ id }) => ({
      questionId: id,
      selectedAnswer: answers[id] ?? '',
      timeSpentSec,
    }));
    const { attemptId } = await submitAttempt({ mode: 'practice', answers: sent });
    const ids = visible.map(({ id }) => id);
    if (drill.skill) {
      const missed = visible.filter(
        ({ id, correctAnswer }) => correctAnswer && !isSameAnswerKey(answers[id], correctAnswer),
      );
      recordDrill(
        { userId, examLevel: paper.examLevel, skill: drill.skill },
        ids,
        missed.map(({ id }) => id),
      );
    }
    handedIn(ids);
    markExamProgressStale(client);
    return attemptId;
  }

  const run = useTimedRun({ durationSec: paperSeconds(paper), attemptId: openedAttempt, handIn });
  state.current = {
    remainingSeconds: run.remainingSec,
    startedAt: new Date(run.startedAt).toISOString(),
  };

  const hasFeedback = run.mode === 'practice';
  const grades = useMemo(() => {
    const judged = hasFeedback
      ? visible.filter(
          (question) => answers[question.id] && question.correctAnswer && !isWritingQuestion(question),
        )
      : [];
    return new Map(judged.map(({ id, correctAnswer }) => [id, isSameAnswerKey(answers[id], correctAnswer)]));
  }, [hasFeedback, visible, answers]);

  return {
    ...asked,
    run,
    answers,
    answer,
    grades,
    hasFeedback,
    isSaved,
    doneCount: visible.filter(({ id }) => answers[id]).length,
    restoredCount: questions.filter(({ id }) => stored[id]).length,
    /** One without its recording cannot be answered, so nobody is led to it. */
    firstOpen: groups
      .flatMap((group) => group.questions)
      .find((question) => !answers[question.id] && !lacksRecording(question)),
  };
}

export type PaperRun = ReturnType<typeof usePaperRun>;
