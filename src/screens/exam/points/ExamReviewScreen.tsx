import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useExamReviewQueue, useExamWeakVocabulary } from '../../../core/queries/useExam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { CircleCheck, CloudOff, RefreshCw } from '../../../ui/icons';
import { Screen } from '../../../ui/Screen';
import { ExamParityStatus } from '../kit/ExamParityStatus';
import { ExamTexts } from '../kit/ExamTexts';
import { ReviewItemCard } from './ReviewItemCard';
import { useReviewList } from './useReviewList';
import { WeakWordList } from './WeakWordList';

const NONE: never[] = [];

/** What went wrong comes back here until it is known. */
export function ExamReviewScreen() {
  const { t } = useUiLocale();
  const page = useRef<ScrollView>(null);
  return (
    <ExamTexts>
      <Screen
        scrollRef={page}
        header={<AcademySubpageHeader title={t('exam.ps.wrongReview')} meta={useReviewHeaderMeta()} />}
      >
        <ReviewCenterView onOutcome={(y) => page.current?.scrollTo({ y, animated: false })} />
      </Screen>
    </ExamTexts>
  );
}

/** Says nothing before the list is known. */
function useReviewHeaderMeta(): string | undefined {
  const { t } = useUiLocale();
  const { data: queue } = useExamReviewQueue();
  const { data: words = [] } = useExamWeakVocabulary();
  const due = queue?.dueCount ?? 0;
  if (due > 0) return t('exam.ps.duePoints', { count: due });
  if (words.length > 0) return t('exam.ps.weakWords', { count: words.length });
  return queue && t('exam.ps.done');
}

/** The points that are due, and the words of questions that went wrong. */
function ReviewCenterView({ onOutcome }: Pick<ComponentProps<typeof ReviewItemCard>, 'onOutcome'>) {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const { data: queue, error, isLoading, refetch } = useExamReviewQueue();
  const { data: words = [] } = useExamWeakVocabulary();
  const { items, keep } = useReviewList(queue?.items ?? NONE);

  function content() {
    if (isLoading) return <ExamParityStatus loading icon={RefreshCw} title={t('exam.ps.loading')} />;
    if (error && !queue) {
      return (
        <ExamParityStatus
          icon={CloudOff}
          title={t('exam.ps.loadFailed')}
          message={error.message}
          action={t('common.retry')}
          onAction={() => void refetch()}
        />
      );
    }
    if (items.length === 0) {
      return (
        <ExamParityStatus
          icon={CircleCheck}
          title={t('exam.ps.noDueWrong')}
          message={t('exam.ps.noDueWrongMsg')}
        />
      );
    }
    return items.map((item) => (
      <ReviewItemCard
        key={item.knowledgePoint.id}
        item={item}
        onReviewed={() => keep(item)}
        onOutcome={onOutcome}
        onStudy={() => navigate('ExamStudy', { kpId: item.knowledgePoint.id })}
      />
    ));
  }
  return (
    <>
      {content()}
      {words.length > 0 && <WeakWordList words={words} />}
    </>
  );
}
