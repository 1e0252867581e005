import { useRoute } from '@react-navigation/native';
import type { AcademyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarChapter, useLessonOf } from '../../../lessons/grammar/useGrammar';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { Screen } from '../../../ui/Screen';
import { LessonReader } from './LessonReader';
import { PagedReader } from './PagedReader';

/** A chapter of the grammar library: a lesson with its practice, or a text in parts. */
export function GrammarReaderScreen() {
  const { chapterId, title } = useRoute().params as AcademyRoutes['GrammarReader'];
  const { t } = useUiLocale();
  const { data: chapter, error, refetch } = useGrammarChapter(chapterId);
  const lesson = useLessonOf(chapter);
  if (!chapter) {
    const meta = t(error ? 'study.loadFailedMeta' : 'common.loading');
    return (
      <Screen header={<AcademySubpageHeader title={title || t('study.grammar')} meta={meta} />}>
        {error ? (
          <ErrorState message={error.message} onRetry={() => void refetch()} />
        ) : (
          <Loading label={t('study.loadingExplain')} />
        )}
      </Screen>
    );
  }
  // A chapter may have two ids; what is kept of it goes by its own.
  const shown = {
    ...chapter,
    id: chapter.id ?? chapterId,
    title: title || chapter.title || t('study.grammar'),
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
