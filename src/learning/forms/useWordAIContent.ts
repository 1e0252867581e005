import { useQuery } from '@tanstack/react-query';
import { useCurrentUiLocale } from '../../core/currentUiLocale';
import { classroomApi } from '../../core/endpoints/classroomApi';
import { answerOf } from '../../core/queries/answerOf';
import { cacheTime, staleTime } from '../../core/queries/freshness';
import { qk } from '../../core/queries/queryKeys';
import { isBuiltIn } from '../../dictionary/builtInBook';

/** Notes that the server has on a word. The built-in words bring their own. */
export function useWordAIContent(wordId = '') {
  const { locale } = useCurrentUiLocale();
  return useQuery({
    queryKey: [...qk.wordAiContent(wordId), locale],
    queryFn: () => answerOf(classroomApi.getWordAIContent(wordId)),
    enabled: wordId !== '' && !isBuiltIn(wordId),
    staleTime: staleTime.content,
    gcTime: cacheTime.static,
  });
}
