import { useQuery } from '@tanstack/react-query';
import { useLayoutEffect } from 'react';
import { useLearner } from '../../../core/learner';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUserId } from '../../../core/queries/useUserId';
import { useStudyDay } from '../../../core/time/useStudyDay';
import { isKoreanGuestBook, starterGuestActiveBook } from '../../../guest/starterBook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useActiveBook } from '../../../learning/books/useActiveBook';
import { guestWordsQuery, radioWordsQuery } from './dayWords';
import type { Surroundings } from './radioStore';
import { surround } from './tape';

/** Passes data of the server and the rest of the app to the store. */
export function useSurroundings(): void {
  const isGuest = useLearner(({ status }) => status === 'guest');
  const userId = useUserId();
  const language = useLearningLanguage();
  const { locale } = useUiLocale();
  const studyDay = useStudyDay();
  const active = useActiveBook();
  // A guest's book is known at once. Waiting for the query would first write a record without a book.
  const book = isGuest ? (isKoreanGuestBook() ? starterGuestActiveBook() : null) : active.data;
  const bookId = getActiveLearningBookId(book) ?? '';
  const planned = useQuery(radioWordsQuery(userId, language, locale, bookId, studyDay));
  const builtIn = useQuery({ ...guestWordsQuery(locale), enabled: isGuest });
  const words = isGuest ? builtIn : planned;

  // Known data stays, even if a later request fails.
  const isWaiting = !isGuest && active.data === undefined;
  const bookState = isWaiting ? 'waiting' : isGuest || bookId ? 'known' : 'none';
  const hasFailed = words.isError || (isWaiting && active.isError);
  const isLoading = isWaiting || (bookState === 'known' && words.isPending);
  const listsState: Surroundings['listsState'] = hasFailed ? 'failed' : isLoading ? 'loading' : 'ready';
  const type = book?.bookType;
  const name = book?.bookInfo?.name;
  const { lists: dayLists, mastered } = words.data ?? {};

  // Before the first paint, or the tape would be seen empty for a moment.
  useLayoutEffect(
    () =>
      surround({
        userId,
        locale,
        studyDay,
        book: bookId ? { id: bookId, type, name } : null,
        bookState,
        dayLists,
        mastered,
        listsState,
      }),
    [userId, locale, studyDay, bookId, type, name, bookState, dayLists, mastered, listsState],
  );
}
