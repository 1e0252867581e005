import { useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { academyProgress } from '../../../core/academyProgress';
import type { AcademyRoutes } from '../../../core/routes';
import { loadAcademyCourse, loadAcademyLesson, multilingualLessons } from '../../../courses/academyLessons';
import { multilingualProgressScope } from '../../../courses/multilingualAcademy';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { toast } from '../../../ui/toasts';
import { useGoBack } from '../../../ui/useGoBack';
import { startAt } from '../lesson/lessonRun';
import { MultilingualLesson } from './MultilingualLesson';

/** One lesson, whose answers live as long as this page. */
export function MultilingualAcademyLessonScreen() {
  const { language, section, lessonId, step } = useRoute()
    .params as AcademyRoutes['MultilingualAcademyLesson'];
  const { locale, t } = useUiLocale();
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const [run, setRun] = useState(() => startAt(step));
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['academy-lesson', language, lessonId, locale],
    queryFn: async () => {
      await loadAcademyCourse(language);
      const ref = multilingualLessons(language, section).find(({ id }) => id === lessonId);
      return ref
        ? { lesson: await loadAcademyLesson(language, lessonId, locale), minutes: ref.minutes }
        : null;
    },
    // While another language is fetched, the lesson stays in the former one.
    placeholderData: (former) => former,
    networkMode: 'always',
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: false,
  });

  if (data) {
    const complete = () => {
      const isKept = academyProgress.set(language, multilingualProgressScope(section), lessonId);
      if (isKept) setRun({ ...run, completed: true });
      else toast.error(t('profile.saveFailed'));
    };
    return (
      <ContentLocaleContext value={data.lesson.contentLocale}>
        <MultilingualLesson
          {...data}
          language={language}
          section={section}
          run={run}
          onChange={setRun}
          onComplete={complete}
          onClose={goBack}
        />
      </ContentLocaleContext>
    );
  }
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <AcademySubpageHeader />
      <View style={{ flex: 1, justifyContent: 'center', padding: 16 }}>
        {data === null ? (
          <EmptyState title={t('academy.lessonMissing')} />
        ) : isError && !isFetching ? (
          <ErrorState onRetry={() => void refetch()} />
        ) : (
          <Loading />
        )}
      </View>
    </View>
  );
}
