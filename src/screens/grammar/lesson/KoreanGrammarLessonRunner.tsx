/*
 * Turns the lesson id of the route into a loaded lesson and hands it to GrammarRunner; without
 * data, AbsentLesson gets the query and the texts for a missing lesson. The interface locale is
 * part of the query key, so a change of language fetches the lesson under a new key. The runner is
 * keyed by the lesson's id: another lesson starts with fresh state, a new language does not reset
 * it.
 */
import { useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { builtInContent } from '../../../core/queries/freshness';
import type { AcademyRoutes } from '../../../core/routes';
import { loadKoreanGrammarLesson } from '../../../courses/grammar/koreanLesson';
import { getKoreanGrammarLesson } from '../../../courses/grammar/koreanRoute';
import { loadGrammarOutline } from '../../../courses/grammarPoints';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AbsentLesson } from '../../../lessons/runner/AbsentLesson';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { GrammarRunner } from './GrammarRunner';

/** A Korean grammar lesson, from a scene to its quiz. */
export function KoreanGrammarLessonRunner() {
  const { lessonId } = useRoute().params as AcademyRoutes['StarterGrammarLesson'];
  const { locale, t } = useUiLocale();
  const query = useQuery({
    queryKey: ['korean-grammar-lesson', lessonId, locale],
    queryFn: async () => {
      // The lesson is looked up only after the outline has loaded, and a falsy result skips the
      // load of its content.
      await loadGrammarOutline('kr');
      return getKoreanGrammarLesson(lessonId) && loadKoreanGrammarLesson(lessonId, locale);
    },
    // While another interface language is fetched, the lesson stays in the former one.
    placeholderData: (former) => (former?.id === lessonId ? former : undefined),
    ...builtInContent,
  });
  const { data } = query;
  if (!data) {
    const missing = { title: t('krGrammar.resourceFailed'), body: t('krGrammar.resourceFailedMsg') };
    return <AbsentLesson query={query} missing={missing} />;
  }
  return (
    <ContentLocaleContext value={data.contentLocale}>
      <GrammarRunner key={data.id} lesson={data} />
    </ContentLocaleContext>
  );
}
