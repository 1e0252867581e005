import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { unwrapData } from '../../../core/api/apiClient';
import { type BookListFilter, bookApi } from '../../../core/endpoints/bookApi';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUserId } from '../../../core/queries/useUserId';

export interface WrongWordsFilter {
  category: BookListFilter['category'];
  /** Only words that were missed three times or more. */
  highFrequency: boolean;
  dueOnly: boolean;
}

const USUAL_FILTER: WrongWordsFilter = { category: 'forget', highFrequency: false, dueOnly: false };

export const isUsualFilter = ({ category, highFrequency, dueOnly }: WrongWordsFilter): boolean =>
  category === USUAL_FILTER.category && !highFrequency && !dueOnly;

const PAGE_SIZE = 20;
const OFTEN = 3;

/** The missed words through the learner's filters, most mistakes first. */
export function useWrongWords() {
  const userId = useUserId();
  const languageCode = useLearningLanguage();
  const [filter, setFilter] = useState(USUAL_FILTER);
  const [search, setSearch] = useState('');
  const [page, setPage] = useState(1);
  const { category, highFrequency, dueOnly } = filter;
  const query = useQuery({
    queryKey: ['wb', 'list', userId, languageCode, category, highFrequency, dueOnly, search, page],
    queryFn: async () =>
      unwrapData(
        await bookApi.getUnifiedBookList({
          userId,
          languageCode,
          category,
          minErrors: highFrequency ? OFTEN : 0,
          dueOnly,
          search,
          page,
          pageSize: PAGE_SIZE,
          sortBy: 'error_count',
          order: 'desc',
        }),
      ),
    enabled: userId !== '',
  });

  // When a word leaves the list, its page may be gone too.
  const lastPage = query.data && Math.max(1, query.data.totalPages);
  if (lastPage && page > lastPage) setPage(lastPage);

  return {
    query,
    filter,
    page,
    setPage,
    changeFilter(changes: Partial<WrongWordsFilter>) {
      // Mastered words are never due.
      const due = changes.category === 'remember' ? { dueOnly: false } : {};
      setFilter({ ...filter, ...changes, ...due });
      setPage(1);
    },
    changeSearch(text: string) {
      const next = text.trim();
      if (next === search) return;
      setSearch(next);
      setPage(1);
    },
  };
}

export type WrongWords = ReturnType<typeof useWrongWords>;
