import { useQuery } from '@tanstack/react-query';
import { unwrap } from '../../core/api/apiClient';
import { bookApi } from '../../core/endpoints/bookApi';
import { vocabularyApi } from '../../core/endpoints/vocabularyApi';
import { useLearner } from '../../core/learner';
import { useLearningLanguage } from '../../core/learningLanguage';
import { cacheTime, staleTime } from '../../core/queries/freshness';
import { qk } from '../../core/queries/queryKeys';
import { useUserId } from '../../core/queries/useUserId';
import type { UserBook, VocabularyCourse } from '../../core/records/book';
import { isKoreanGuestBook, isKoreanStarterBook, starterGuestBook } from '../../guest/starterBook';

const LISTS = { staleTime: staleTime.long, gcTime: cacheTime.static };

/**
 * The books that the learner has begun; a guest has the built-in one.
 * @public So far, pages read the books and where the learner is in them by `bookOverview.ts`.
 */
export function useUserBooks() {
  const user = useUserId();
  const language = useLearningLanguage();
  const studiesStarterBook = useLearner(({ status }) => status === 'guest') && isKoreanGuestBook();
  return useQuery({
    queryKey: qk.userBooks(user, language),
    queryFn: async (): Promise<UserBook[]> =>
      studiesStarterBook ? [starterGuestBook()] : unwrap(await bookApi.getUserBooks(user, language)),
    enabled: user !== '' || studiesStarterBook,
    ...LISTS,
  });
}

function withStarterCourse(courses: VocabularyCourse[]): VocabularyCourse[] {
  if (!isKoreanGuestBook() || courses.some(({ id }) => isKoreanStarterBook(id))) return courses;
  const { id, name, description, totalWords = 0 } = starterGuestBook();
  return [{ id, course: name, description, totalWords, keywords: [] }, ...courses];
}

/** The public catalogue, with the built-in book among its courses. @public */
export function useVocabularyCourses() {
  const language = useLearningLanguage();
  return useQuery({
    queryKey: [...qk.vocabularyBooks(language), 'public-catalog-v2'],
    queryFn: async () => withStarterCourse(unwrap(await vocabularyApi.getPublicCatalog(language))),
    ...LISTS,
  });
}
