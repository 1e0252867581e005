import { useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AcademyRoutes } from '../../../core/routes';
import { loadKoreanGrammarLesson } from '../../../courses/grammar/koreanLesson';
import { getKoreanGrammarLesson, loadGrammarOutline } from '../../../courses/grammarPoints';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { TriangleAlert } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { useGoBack } from '../../../ui/useGoBack';
import { GrammarRunner } from './GrammarRunner';

/** A Korean grammar lesson, from a scene to its quiz. */
export function KoreanGrammarLessonRunner() {
  const { lessonId } = useRoute().params as AcademyRoutes['StarterGrammarLesson'];
  const { locale, t } = useUiLocale();
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['korean-grammar-lesson', lessonId, locale],
    queryFn: async () => {
      await loadGrammarOutline('kr');
      return getKoreanGrammarLesson(lessonId) && loadKoreanGrammarLesson(lessonId, locale);
    },
    // While another interface language is fetched, the lesson stays in the former one.
    placeholderData: (former) => (former?.id === lessonId ? former : undefined),
    networkMode: 'always',
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: false,
  });
  if (data) {
    return (
      <ContentLocaleContext value={data.contentLocale}>
        <GrammarRunner key={data.id} lesson={data} />
      </ContentLocaleContext>
    );
  }
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <AcademySubpageHeader />
      <View style={{ flex: 1, justifyContent: 'center', padding: 16 }}>
        {data === null ? (
          <EmptyState
            icon={TriangleAlert}
            title={t('krGrammar.resourceFailed')}
            body={t('krGrammar.resourceFailedMsg')}
            actionLabel={t('common.back')}
            onAction={goBack}
          />
        ) : isError && !isFetching ? (
          <ErrorState onRetry={() => void refetch()} />
        ) : (
          <Loading />
        )}
      </View>
    </View>
  );
}
