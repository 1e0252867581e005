import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { useExamAttemptReview } from '../../../core/queries/useExam';
import { useExamMockSets, useExamVariationQuestions } from '../../../core/queries/useExamContent';
import type { ExamAttemptReview, ExamPaper, ExamQuestion } from '../../../core/records/exam';
import { isListeningQuestion } from '../../../courses/examQuestions';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ArrowRight } from '../../../ui/icons';
import { useGoBack } from '../../../ui/useGoBack';
import { JlptScoreEstimate } from '../question/JlptScoreEstimate';
import { QuestionList } from '../question/QuestionList';
import { useQuestionPlaces } from '../question/useQuestionPlaces';
import { isOriginalContent } from '../rules/paperNames';
import { groupQuestions } from '../rules/questionGroups';
import { useChosenScript } from '../rules/useChosenScript';
import { AnswerSheet } from './AnswerSheet';
import { PaperAudio } from './PaperAudio';
import { PracticeResourcePanel } from './PracticeResourcePanel';
import { ResultBanner } from './ResultBanner';
import { ReviewPending } from './ReviewPending';
import { RunnerActions } from './RunnerActions';
import { RunnerFrame } from './RunnerFrame';
import { TopikEstimateCard } from './TopikEstimateCard';
import { WrongPointsSummary } from './WrongPointsSummary';

interface Props {
  paper: ExamPaper;
  questions: ExamQuestion[];
  attemptId: string;
}

const NO_ANSWERS = {};
const ignore = () => {};

/** The questions that were handed in, and their verdicts. */
function useReviewed(review: ExamAttemptReview | undefined, paper: ExamPaper) {
  const inScript = useChosenScript();
  return useMemo(() => {
    const answers = (review?.answers ?? []).map((answer) => ({
      ...answer,
      question: inScript(answer.question),
    }));
    const questions = answers.map(({ question }) => question);
    const sectionOf = ({ sectionId }: ExamQuestion) => paper.sections?.find(({ id }) => id === sectionId);
    return {
      hasListening: questions.some((question) => isListeningQuestion(question, sectionOf(question))),
      groups: groupQuestions(questions, paper.sections),
      reviewAnswers: new Map(answers.map((answer) => [answer.question.id, answer])),
    };
  }, [review, paper, inScript]);
}

/** What came of a paper, and where to go from here. */
export function PaperResults({ paper, questions, attemptId }: Props) {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const goBack = useGoBack();
  const places = useQuestionPlaces();
  const { data: review, isFetching, refetch } = useExamAttemptReview(attemptId);
  const { data: mockSets = [] } = useExamMockSets(paper.id);
  const { data: variations = [] } = useExamVariationQuestions(paper.id);
  const { hasListening, groups, reviewAnswers } = useReviewed(review, paper);
  const [sheet, setSheet] = useState({ isOpen: false, currentId: undefined as string | undefined });

  const variationCounts = useMemo(() => {
    const counts = new Map<string, number>();
    for (const { sourceQuestionId, sectionId } of variations) {
      const source = sourceQuestionId || sectionId || '';
      counts.set(source, (counts.get(source) ?? 0) + 1);
    }
    return counts;
  }, [variations]);
  const study = useCallback((kpId: string) => navigate('ExamStudy', { kpId }), [navigate]);

  if (!review) {
    return (
      <RunnerFrame key="pending" remainingSeconds={null} done={0} total={0} onClose={goBack}>
        <ReviewPending isLoading={isFetching} onRetry={() => void refetch()} />
      </RunnerFrame>
    );
  }

  async function openQuestionMap(): Promise<void> {
    setSheet({ isOpen: true, currentId: await places.current([...reviewAnswers.keys()]) });
  }
  const closeSheet = () => setSheet((now) => ({ ...now, isOpen: false }));
  const back = t(isOriginalContent(paper.sourceType) ? 'exam.backOriginal' : 'exam.backPapers');

  return (
    <RunnerFrame
      places={places}
      questions={questions}
      remainingSeconds={null}
      done={review.answers.length}
      total={review.totalQuestions}
      onClose={goBack}
      onQuestionMap={openQuestionMap}
      footer={
        <RunnerActions onQuestionMap={openQuestionMap} label={back} icon={ArrowRight} onPress={goBack} />
      }
    >
      <ResultBanner review={review} />
      {review.isSimulatedEstimate && <TopikEstimateCard review={review} />}
      <JlptScoreEstimate answers={review.answers} examFamily={paper.examFamily} examLevel={paper.examLevel} />
      <WrongPointsSummary review={review} onStudy={study} />
      {hasListening && <PaperAudio paper={paper} />}
      <QuestionList
        groups={groups}
        answers={NO_ANSWERS}
        reviewAnswers={reviewAnswers}
        variationCounts={variationCounts}
        disabled
        onSelect={ignore}
        onStudy={study}
        onPlace={places.place}
      />
      <PracticeResourcePanel
        mockSets={mockSets}
        variationQuestions={variations}
        sources={questions}
        onMockSet={(mockSetId) => navigate('MockSet', { mockSetId })}
      />
      <AnswerSheet
        open={sheet.isOpen}
        onClose={closeSheet}
        groups={groups}
        currentId={sheet.currentId}
        answers={NO_ANSWERS}
        reviewAnswerMap={reviewAnswers}
        onJump={(id) => {
          closeSheet();
          places.jumpTo(id);
        }}
      />
    </RunnerFrame>
  );
}
