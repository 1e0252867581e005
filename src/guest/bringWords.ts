import * as v from 'valibot';
import { chunks } from '../core/api/wordBatches';
import { bookApi } from '../core/endpoints/bookApi';
import { classroomApi } from '../core/endpoints/classroomApi';
import { vocabularyApi } from '../core/endpoints/vocabularyApi';
import { getLearningLanguage } from '../core/learningLanguage';
import { queryClient } from '../core/queries/queryClient';
import type { ApiEnvelope } from '../core/records/envelope';
import { readJson, writeJson } from '../core/storage/storedJson';
import { getStudyDayString } from '../core/time/studyClock';
import { isBuiltIn, preloadGuestContent } from './guestContent';
import { isKoreanGuestBook, koreanStarterBook } from './starterBook';
import { starterGuestProgress } from './starterProgress';
import type { StarterGuestProgressEntry } from './starterSchedule';

// A browser holds as many connections to one server.
const REQUESTS_AT_ONCE = 6;

/** The account that the guest's words went to, and those that the server has not heard of yet. */
const given = v.object({ account: v.string(), left: v.array(v.string()) });
const GIVEN = 'guest-words-given';

const givenWords = () => {
  const { success, output } = v.safeParse(given, readJson(GIVEN));
  return success ? output : undefined;
};

/** An account that has begun the book keeps its own progress. */
async function isNewToBook(userId: string, bookId: string): Promise<boolean> {
  const { data } = await bookApi.getUserBooks(userId, getLearningLanguage());
  return data?.find(({ id }) => id === bookId)?.learnedWords === 0;
}

/** Whether it need not be sent again; words that the server does not know it never will. */
const isDone = ({ code }: ApiEnvelope) => code === 200 || code === 404;

async function tell(userId: string, wordId: string, entry: StarterGuestProgressEntry): Promise<boolean> {
  const { rating, reviewedAt, manuallyMastered } = entry;
  const { bookId } = koreanStarterBook();
  const replies = [
    reviewedAt > 0 &&
      (await classroomApi.rateWord({
        userId,
        bookId,
        wordId,
        rating: rating >= 2 ? 2 : rating === 1 ? 1 : 0,
        answeredOn: getStudyDayString(new Date(reviewedAt)),
      })),
    manuallyMastered && (await vocabularyApi.setQuickMastery({ bookId, wordId, mastered: true })),
  ];
  return replies.every((reply) => !reply || isDone(reply));
}

/**
 * Whoever has studied as a guest goes on from there with a new account. The first one gets the words, and no other;
 * what could not be sent is tried again whenever the session is verified.
 */
export async function bringGuestWords(userId: string, isCurrent: () => boolean): Promise<void> {
  await preloadGuestContent();
  if (!isKoreanGuestBook()) return;
  const progress = starterGuestProgress();
  if (!givenWords()) {
    const left = Object.keys(progress).filter(isBuiltIn);
    if (left.length === 0 || !(await isNewToBook(userId, koreanStarterBook().bookId)) || !isCurrent()) return;
    writeJson(GIVEN, { account: userId, left });
  }
  const { account, left = [] } = givenWords() ?? {};
  if (account !== userId || left.length === 0) return;

  const told = new Set<string>();
  for (const ids of chunks(left, REQUESTS_AT_ONCE)) {
    const outcomes = await Promise.all(
      ids.map(async (id) => {
        const entry = progress[id];
        return !entry || (await tell(userId, id, entry));
      }),
    );
    if (!isCurrent()) return;
    for (const [i, id] of ids.entries()) if (outcomes[i]) told.add(id);
    writeJson(GIVEN, { account, left: left.filter((id) => !told.has(id)) });
    if (outcomes.includes(false)) return;
  }
  // On a slow connection the learner is at the words of the day by now.
  void queryClient.invalidateQueries();
}
