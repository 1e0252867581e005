import { useMemo } from 'react';
import { useLearningLanguage } from '../../../core/learningLanguage';
import {
  useExamDashboard,
  useExamMyAttempts,
  useExamPapers,
  useExamReviewSummary,
} from '../../../core/queries/useExam';
import type { ExamAttemptSummary, ExamPaper } from '../../../core/records/exam';
import type { ExamTarget } from '../../../courses/examTargets';

/** The newest attempt of each paper. Mock exams and drills are made from papers, but do not count as one. */
function attemptsByPaper(
  attempts: ExamAttemptSummary[],
  papers: ExamPaper[],
): Map<string, ExamAttemptSummary> {
  const kinds = new Map(papers.map(({ id, contentKind }) => [id, contentKind]));
  const newest = new Map<string, ExamAttemptSummary>();
  for (const attempt of attempts) {
    const { paperId, targetType, contentKind } = attempt;
    const isDrill = contentKind === 'skill_drill' && kinds.get(paperId) !== contentKind;
    if (targetType !== 'mock_set' && !isDrill && !newest.has(paperId)) newest.set(paperId, attempt);
  }
  return newest;
}

const packOrder = ({ session = '', id }: ExamPaper): string => `${session}:${id}`;

/** The papers of a target, and how far the learner has got with them. */
export function usePaneProgress(target: ExamTarget | null) {
  const isCantonese = useLearningLanguage() === 'yue';
  const dashboard = useExamDashboard(target, true);
  const { examFamily, examLevel } = target ?? {};
  const papersRead = useExamPapers({ examFamily, examLevel });
  const { data, isError } = dashboard;
  // Each of the two requests is only sent when the dashboard does not hold its answer.
  const attemptsRead = useExamMyAttempts(1, 20, {
    enabled: isError || (data !== undefined && !data.overviewAttempts),
  });
  const summary = useExamReviewSummary(examFamily, isError || (data !== undefined && !data.reviewSummary));

  // Waits for both: otherwise a finished paper would be shown as the next one.
  const isLoading = papersRead.isLoading || dashboard.isLoading || attemptsRead.isLoading;
  const papers = useMemo(() => {
    const all = (!isLoading && papersRead.data) || [];
    return isCantonese ? [...all].sort((a, b) => packOrder(a).localeCompare(packOrder(b))) : all;
  }, [isLoading, papersRead.data, isCantonese]);
  const list = data?.overviewAttempts?.list ?? attemptsRead.data?.list;
  const attempts = useMemo(() => attemptsByPaper(list ?? [], papers), [list, papers]);
  const attemptCount = data?.attemptCount ?? 0;

  return {
    dashboard,
    papersRead,
    isLoading,
    isLoadingToday: isLoading || summary.isLoading,
    papers,
    attempts,
    nextPaper: papers.find(({ id }) => !attempts.has(id)),
    doneCount: papers.filter(({ id }) => attempts.has(id)).length,
    dueCount: data?.reviewSummary?.dueCount ?? summary.data?.dueCount ?? data?.dueReviewCount ?? 0,
    attemptCount,
    averageScore: attemptCount > 0 ? Math.round(data?.avgRecentScore ?? 0) : null,
  };
}

export type PaneProgress = ReturnType<typeof usePaneProgress>;
