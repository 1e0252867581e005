import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useExamReviewQueue, useExamWeakVocabulary } from '../../../core/queries/useExam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { CircleCheck, CloudOff } from '../../../ui/icons';
import { Screen } from '../../../ui/Screen';
import { ExamLoadingCard } from '../kit/ExamLoadingCard';
import { ExamParityStatus } from '../kit/ExamParityStatus';
import { ExamTexts } from '../kit/ExamTexts';
import { ReviewItemCard } from './ReviewItemCard';
import { useReviewList } from './useReviewList';
import { WeakWordList } from './WeakWordList';

const NONE: never[] = [];

/** What went wrong comes back here until it is known. */
export function ExamReviewScreen() {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const { data: queue, error, isLoading, refetch } = useExamReviewQueue();
  const { data: words = [] } = useExamWeakVocabulary();
  const due = queue?.dueCount ?? 0;
  const { items, keep } = useReviewList(queue?.items ?? NONE);
  const page = useRef<ScrollView>(null);

  function meta(): string | undefined {
    if (due > 0) return t('exam.ps.duePoints', { count: due });
    if (words.length > 0) return t('exam.ps.weakWords', { count: words.length });
    return queue && t('exam.ps.done');
  }
  function content() {
    if (isLoading) return <ExamLoadingCard minHeight={178} label={t('exam.ps.loading')} />;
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
        onOutcome={(y) => page.current?.scrollTo({ y, animated: false })}
        onStudy={() => navigate('ExamStudy', { kpId: item.knowledgePoint.id })}
      />
    ));
  }
  return (
    <ExamTexts>
      <Screen
        scrollRef={page}
        header={<AcademySubpageHeader title={t('exam.ps.wrongReview')} meta={meta()} />}
      >
        {content()}
        {words.length > 0 && <WeakWordList words={words} />}
      </Screen>
    </ExamTexts>
  );
}
