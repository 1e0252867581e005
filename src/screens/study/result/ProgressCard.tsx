import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUserId } from '../../../core/queries/useUserId';
import type { WordBook } from '../../../core/records/book';
import { useUiLocale } from '../../../i18n/uiLocale';
import { getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useBookOverview } from '../../../learning/books/bookOverview';
import { useActiveBook } from '../../../learning/books/useActiveBook';
import { customBooksQuery } from '../../../learning/favorites/favoritesBook';
import { useLearningPlan } from '../../../learning/plan/usePlan';
import type { CustomBookReview } from '../../../learning/reviews/customBookReview';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KrProgressRow } from './KrProgressRow';
import { planFigures } from './resultFigures';
import { StudyCard } from './StudyCard';

interface Props {
  newCount: number;
  /** The words were those of a book that the learner fills. */
  ownBook?: CustomBookReview['book'];
}

type Asked = Pick<UseQueryResult, 'dataUpdatedAt' | 'isFetching' | 'isFetchedAfterMount' | 'isRefetchError'>;

/**
 * Whether the answer is older than the run, and so lacks the words that were just learned. On a bad line no newer one
 * may come.
 */
const isFromBefore = ({ dataUpdatedAt, isFetching, isFetchedAfterMount, isRefetchError }: Asked): boolean =>
  dataUpdatedAt > 0 && (isRefetchError || (isFetching && !isFetchedAfterMount));

/** How far the learner is in the book that was studied. */
function useStudiedBook(active: WordBook | undefined, own: Props['ownBook']) {
  const query = customBooksQuery(useUserId(), useLearningLanguage());
  const ownBooks = useQuery({ ...query, enabled: own !== undefined });
  if (!own) return active;
  if (isFromBefore(ownBooks)) return undefined;
  const { data } = ownBooks;
  const { wordCount = 0, learnedCount = 0, masteredCount = 0 } = data?.find(({ id }) => id === own.id) ?? {};
  return {
    name: own.name,
    totalWords: wordCount,
    learnedWords: learnedCount + masteredCount,
    masteredWords: masteredCount,
  };
}

/** Where the run leaves the learner in today's plan and in the book. */
export function ProgressCard({ newCount, ownBook }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const overview = useBookOverview();
  // The book that was studied. The overview may already name another one, chosen on another device.
  const bookId = getActiveLearningBookId(useActiveBook().data);
  const active = overview.data?.books.find(({ id }) => id === bookId);
  const book = useStudiedBook(isFromBefore(overview) ? undefined : active, ownBook);
  // The plan does not count sets from an own book.
  const setOfPlan = ownBook ? 0 : newCount;
  const learningPlan = useLearningPlan(bookId);
  const plan = isFromBefore(learningPlan) ? null : planFigures(learningPlan.data?.summary, setOfPlan);
  const { totalWords = 0, learnedWords = 0, masteredWords = 0 } = book ?? {};
  if (!plan && totalWords <= 0) return null;

  return (
    <StudyCard style={{ gap: 16 }}>
      {plan && (
        <KrProgressRow
          title={t('study.kr.result.todayPlan')}
          subtitle={
            setOfPlan > 0
              ? t('study.kr.result.groupOf', { current: Math.max(1, plan.filled), total: plan.segments })
              : undefined
          }
          value={plan.done}
          total={plan.goal}
          segments={plan.segments}
          filled={plan.filled}
          tint={colors.accentInk}
          footnote={
            plan.done < plan.goal
              ? t('study.kr.result.todayLeft', { count: plan.goal - plan.done })
              : t('study.kr.result.todayDone')
          }
        />
      )}
      {book && totalWords > 0 && (
        <KrProgressRow
          title={book.name}
          subtitle={t('study.kr.result.bookProgressSub')}
          value={learnedWords}
          total={totalWords}
          tint={colors.accent}
          footnote={t('study.kr.result.bookFootnote', {
            percent: Math.round((masteredWords / totalWords) * 100),
            new: newCount,
          })}
        />
      )}
    </StudyCard>
  );
}
