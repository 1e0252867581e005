import type { ExamPaper, ExamQuestion } from '../../../core/records/exam';
import { useAcademyContent } from '../../../ui/AcademyText';
import { usePageName } from '../../../ui/pageName';
import { PaperAnswering } from './PaperAnswering';
import { PaperResults } from './PaperResults';
import { type Drill, usePaperRun } from './usePaperRun';

interface Props {
  paper: ExamPaper;
  questions: ExamQuestion[];
  drill: Drill;
  /** The attempt to show, when it was handed in on another day. */
  openedAttempt?: string;
}

/** First the questions; once they are handed in, the same page shows the results. */
export function PaperPage({ paper, questions, drill, openedAttempt }: Props) {
  usePageName(useAcademyContent()(paper.title));
  const visit = usePaperRun(paper, questions, drill, openedAttempt);
  const { attemptId } = visit.run;
  return attemptId === null ? (
    <PaperAnswering paper={paper} visit={visit} />
  ) : (
    <PaperResults paper={paper} questions={questions} attemptId={attemptId} />
  );
}
