import { useUiLocale } from '../../../i18n/uiLocale';
import { getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useBookOverview } from '../../../learning/books/bookOverview';
import { useLearningPlan } from '../../../learning/plan/usePlan';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KrProgressRow } from './KrProgressRow';
import { planFigures } from './resultFigures';
import { StudyCard } from './StudyCard';

/** Where the run leaves the learner in today's plan and in the book. */
export function ProgressCard({ newCount }: { newCount: number }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { data: overview } = useBookOverview();
  const bookId = getActiveLearningBookId(overview?.activeBook);
  const book = overview?.books.find(({ id }) => id === bookId);
  const plan = planFigures(useLearningPlan(bookId).data?.summary, newCount);
  const { totalWords = 0, learnedWords = 0, masteredWords = 0 } = book ?? {};
  if (!plan && totalWords <= 0) return null;

  return (
    <StudyCard style={{ gap: 16 }}>
      {plan && (
        <KrProgressRow
          title={t('study.kr.result.todayPlan')}
          subtitle={
            newCount > 0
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
