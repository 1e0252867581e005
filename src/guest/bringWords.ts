import { academyProgress } from '../core/academyProgress';
import { broughtWords } from '../core/broughtWords';
import { bookApi } from '../core/endpoints/bookApi';
import { getLearningLanguage } from '../core/learningLanguage';
import { queryClient } from '../core/queries/queryClient';
import { storage } from '../core/storage/storage';
import { getStudyDayString } from '../core/time/studyClock';
import { isBuiltIn, preloadGuestContent } from './guestContent';
import { isKoreanGuestBook, koreanStarterBook } from './starterBook';
import { starterGuestProgress } from './starterProgress';

/** The account that the guest's words went to. */
const GIVEN = 'guest-words-given';

/** An account that has begun the book keeps its own progress. */
async function isNewToBook(userId: string, bookId: string): Promise<boolean> {
  const { data } = await bookApi.getUserBooks(userId, getLearningLanguage());
  return data?.find(({ id }) => id === bookId)?.learnedWords === 0;
}

function learnedWords(bookId: string) {
  return Object.entries(starterGuestProgress())
    .filter(([wordId]) => isBuiltIn(wordId))
    .map(([wordId, { rating, reviewedAt, manuallyMastered = false }]) => ({
      bookId,
      wordId,
      answer: reviewedAt
        ? { rating: Math.min(2, rating) as 0 | 1 | 2, day: getStudyDayString(new Date(reviewedAt)) }
        : undefined,
      isMarked: manuallyMastered,
    }));
}

/**
 * Whoever has studied as a guest goes on from there with a new account. The first one gets the words, and no other.
 * To be asked at a sign-in alone: later an account may have emptied its book.
 */
export async function bringGuestWords(userId: string): Promise<void> {
  await preloadGuestContent();
  if (!isKoreanGuestBook() || storage.getItem(GIVEN)) return;
  const { bookId } = koreanStarterBook();
  const words = learnedWords(bookId);
  const { epoch } = academyProgress;
  if (words.length === 0 || !(await isNewToBook(userId, bookId)) || epoch !== academyProgress.epoch) return;
  if (!broughtWords.add(words)) return;
  storage.setItem(GIVEN, userId);
  await broughtWords.send();
  // On a slow connection the learner is at the words of the day by now.
  void queryClient.invalidateQueries();
}
