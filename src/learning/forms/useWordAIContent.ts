import { useQuery } from '@tanstack/react-query';
import { unwrap } from '../../core/api/apiClient';
import { classroomApi } from '../../core/endpoints/classroomApi';
import { cacheTime, staleTime } from '../../core/queries/freshness';
import { qk } from '../../core/queries/queryKeys';
import { useCurrentUiLocale } from '../../core/uiLocale';
import { isBuiltIn } from '../../guest/guestContent';

/** Notes that the server has on a word. The built-in words bring their own. */
export function useWordAIContent(wordId = '') {
  const { locale } = useCurrentUiLocale();
  return useQuery({
    queryKey: [...qk.wordAiContent(wordId), locale],
    queryFn: async () => unwrap(await classroomApi.getWordAIContent(wordId)),
    enabled: wordId !== '' && !isBuiltIn(wordId),
    staleTime: staleTime.content,
    gcTime: cacheTime.static,
  });
}
