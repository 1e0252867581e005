import { useMutation, useQuery } from '@tanstack/react-query';
import { unwrap } from '../../core/api/apiClient';
import { grammarApi } from '../../core/endpoints/grammarApi';
import { useLearningLanguage } from '../../core/learningLanguage';
import { cacheTime, staleTime } from '../../core/queries/freshness';
import { qk } from '../../core/queries/queryKeys';
import { useUserId } from '../../core/queries/useUserId';
import type { GrammarCategory, GrammarProgress } from '../../core/records/grammar';
import { useCurrentUiLocale } from '../../core/uiLocale';
import { thaiCatalogEnglish } from '../../i18n/contentTrees';
import {
  koreanGrammarChapter,
  koreanGrammarRevision,
  koreanGrammarTopic,
  koreanGrammarTree,
  visibleGrammarCategories,
} from './builtInGrammar';

// What is built in answers first, for every id that it holds; the server is asked for the rest.

const LIBRARY = { staleTime: staleTime.static, gcTime: cacheTime.static };

export function useGrammarCategories() {
  const language = useLearningLanguage();
  return useQuery({
    queryKey: qk.grammar(language),
    queryFn: async () =>
      visibleGrammarCategories(
        language,
        language === 'kr' ? koreanGrammarTree : unwrap(await grammarApi.listCategories(language)),
      ),
    ...LIBRARY,
  });
}

export function useGrammarTree() {
  const language = useLearningLanguage();
  const { locale } = useCurrentUiLocale();
  return useQuery({
    queryKey: ['learn', 'grammar', 'tree', language, language === 'kr' ? koreanGrammarRevision : 'server'],
    queryFn: async () =>
      visibleGrammarCategories(
        language,
        language === 'kr' ? koreanGrammarTree : unwrap(await grammarApi.getCategoryTree(language)),
      ),
    select: language === 'th' && locale === 'en' ? thaiCatalogEnglish<GrammarCategory[]> : undefined,
    ...LIBRARY,
  });
}

export function useGrammarSubcategories(categoryId = '') {
  return useQuery({
    queryKey: ['learn', 'grammar', 'sub', categoryId, koreanGrammarRevision],
    queryFn: async () =>
      koreanGrammarTree.find(({ id }) => id === categoryId)?.subcategories ??
      unwrap(await grammarApi.listSubcategories(categoryId)),
    enabled: categoryId !== '',
    ...LIBRARY,
  });
}

export function useGrammarChapters(subcategoryId = '') {
  const { locale } = useCurrentUiLocale();
  return useQuery({
    queryKey: ['learn', 'grammar', 'chapters', subcategoryId, locale, koreanGrammarRevision],
    queryFn: async () =>
      koreanGrammarTopic(subcategoryId)?.chapters ?? unwrap(await grammarApi.listChapters(subcategoryId)),
    enabled: subcategoryId !== '',
    ...LIBRARY,
  });
}

export function useGrammarChapter(chapterId = '') {
  const { locale } = useCurrentUiLocale();
  return useQuery({
    queryKey: ['learn', 'grammar', 'chapter', chapterId, locale, koreanGrammarRevision],
    queryFn: async () => koreanGrammarChapter(chapterId) ?? unwrap(await grammarApi.getChapter(chapterId)),
    enabled: chapterId !== '',
    staleTime: staleTime.content,
    gcTime: cacheTime.static,
  });
}

export function useGrammarProgress() {
  const user = useUserId();
  const language = useLearningLanguage();
  return useQuery({
    queryKey: qk.grammarProgress(user, language),
    queryFn: async () => unwrap(await grammarApi.getStudyProgress(language)),
    enabled: user !== '',
    staleTime: staleTime.short,
    gcTime: cacheTime.content,
  });
}

const completed = (progress: GrammarProgress, chapterId: string): GrammarProgress => {
  const completedChapterIds = [...new Set([...progress.completedChapterIds, chapterId])];
  return { ...progress, completedChapterIds, totalCompleted: completedChapterIds.length };
};

export function useCompleteGrammarChapter() {
  const user = useUserId();
  const language = useLearningLanguage();
  return useMutation({
    mutationFn: async (chapterId: string) => unwrap(await grammarApi.completeChapter(chapterId, language)),
    onSuccess(_reply, chapterId, _before, { client }) {
      client.setQueryData<GrammarProgress>(
        qk.grammarProgress(user, language),
        (progress) => progress && completed(progress, chapterId),
      );
    },
  });
}
