import { useRoute } from '@react-navigation/native';
import type { AcademyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarChapter, useLessonOf } from '../../../lessons/grammar/useGrammar';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { Screen } from '../../../ui/Screen';
import { LessonReader } from './LessonReader';
import { PagedReader } from './PagedReader';

/** A chapter of the grammar library: a lesson with its practice, or a text in parts. */
export function GrammarReaderScreen() {
  const { chapterId, title } = useRoute().params as AcademyRoutes['GrammarReader'];
  const { t } = useUiLocale();
  const { data: chapter, error, isPending, refetch } = useGrammarChapter(chapterId);
  const lesson = useLessonOf(chapter);
  if (!chapter) {
    const meta = error ? 'study.loadFailedMeta' : isPending ? 'common.loading' : 'study.chapterStudy';
    return (
      <Screen header={<AcademySubpageHeader title={title || t('study.grammar')} meta={t(meta)} />}>
        {error ? (
          <ErrorState message={error.message} onRetry={() => void refetch()} />
        ) : isPending ? (
          <Loading label={t('study.loadingExplain')} />
        ) : (
          <EmptyState title={t('study.noContent')} />
        )}
      </Screen>
    );
  }
  // A chapter may have two ids; its records are stored under its own.
  const shown = {
    ...chapter,
    id: chapter.id ?? chapterId,
    // The title in the route may be in another interface language.
    title: chapter.title || title || t('study.grammar'),
  };
  return (
    <ContentLocaleContext value={chapter.contentLocale}>
      {/* The page stays in the stack and is given another chapter: that one begins anew. */}
      {lesson ? (
        <LessonReader key={chapterId} chapter={shown} lesson={lesson} />
      ) : (
        <PagedReader key={chapterId} chapter={shown} />
      )}
    </ContentLocaleContext>
  );
}
