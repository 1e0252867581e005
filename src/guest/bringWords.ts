import { onlineManager } from '@tanstack/react-query';
import type { BringAlong } from '../auth/session/sessionState';
import { academyProgress } from '../core/academyProgress';
import { unwrapData } from '../core/api/apiClient';
import { type BroughtWord, broughtWords, sendBroughtWords } from '../core/broughtWords';
import { bookApi } from '../core/endpoints/bookApi';
import { getLearningLanguage } from '../core/learningLanguage';
import { queryClient } from '../core/queries/queryClient';
import { storage } from '../core/storage/storage';
import { readJson, writeJson } from '../core/storage/storedJson';
import { getStudyDayString } from '../core/time/studyClock';
import { askToAddWords } from './addWordsQuestion';
import { preloadGuestContent } from './guestContent';
import { koreanStarterBook } from './starterBook';
import { starterGuestProgress } from './starterProgress';
import type { StarterGuestProgressEntry } from './starterSchedule';

/** The words that an account has taken: no other one gets them. */
const TAKEN = 'guest-words-taken';
/** Earlier versions noted only the account. */
const GIVEN = 'guest-words-given';

/**
 * That words are to come along: with whoever is signing in, or if the learner says so. Or the account to which they are
 * on their way, which looks empty until they are there.
 */
const NOTE = 'guest-words-to-bring';
const SIGN_IN = 'sign-in';
const QUESTION = 'question';

/** After half a minute the next start, or the next return to the app, goes on with it. */
const TRIES = 5;

function takenWords(): string[] {
  const stored = readJson(TAKEN);
  return Array.isArray(stored) ? stored : [];
}

function freeWords(): [wordId: string, StarterGuestProgressEntry][] {
  const taken = new Set(takenWords());
  return Object.entries(starterGuestProgress()).filter(([wordId]) => !taken.has(wordId));
}

const dayOf = (time: number) => getStudyDayString(new Date(time));

function toBroughtWord(bookId: string, wordId: string, entry: StarterGuestProgressEntry): BroughtWord {
  const { rating, interval, reviewedAt, learnedAt = reviewedAt, dueAt, manuallyMastered = false } = entry;
  const answer = {
    rating: Math.min(2, rating) as 0 | 1 | 2,
    day: dayOf(reviewedAt),
    learnedOn: dayOf(learnedAt),
    dueOn: dayOf(dueAt),
    interval,
  };
  return { bookId, wordId, answer: reviewedAt ? answer : undefined, isMarked: manuallyMastered };
}

/** From now on the words are on their way to this account, or to none. False when the device has no room for that. */
function settle(isWanted: boolean): boolean {
  const taken = takenWords();
  const words = freeWords();
  const { bookId } = koreanStarterBook();
  // Whatever the account says that an earlier version gave them to: they were its own.
  const isTaken = isWanted || storage.getItem(GIVEN) !== null;
  if (isTaken && !writeJson(TAKEN, [...taken, ...words.map(([wordId]) => wordId)])) return false;
  if (isWanted && !broughtWords.add(words.map(([wordId, entry]) => toBroughtWord(bookId, wordId, entry)))) {
    writeJson(TAKEN, taken);
    return false;
  }
  storage.removeItem(GIVEN);
  return true;
}

function giveTo(userId: string): void {
  if (settle(true)) storage.setItem(NOTE, userId);
}

/** The line may be bad just after a sign-in, and an answer that fails says nothing about the account. */
const hasBegun = (userId: string, bookId: string, isCurrent: () => boolean): Promise<boolean> =>
  queryClient.fetchQuery({
    queryKey: ['guest-words', 'has-begun', userId, bookId],
    queryFn: async () => {
      const books = unwrapData(await bookApi.getUserBooks(userId, getLearningLanguage()));
      return books.find(({ id }) => id === bookId)?.learnedWords !== 0;
    },
    staleTime: 0,
    networkMode: 'online',
    retry: (failures) => failures < TRIES && isCurrent(),
  });

let askedIn = -1;

async function offerWords(userId: string): Promise<void> {
  const { epoch } = academyProgress;
  const isCurrent = () => epoch === academyProgress.epoch && storage.getItem(NOTE) !== null;
  await preloadGuestContent();
  const formerOwner = storage.getItem(GIVEN);
  const isForAnother = formerOwner && formerOwner !== userId;
  if (isForAnother || freeWords().length === 0) return storage.removeItem(NOTE);

  const isKnown = await hasBegun(userId, koreanStarterBook().bookId, isCurrent);
  if (!isCurrent()) return;
  if (!isKnown && !formerOwner) return giveTo(userId);
  // It may be somebody else's account.
  storage.setItem(NOTE, QUESTION);
  if (askedIn === epoch) return;
  askedIn = epoch;
  askToAddWords(userId, freeWords().length, (isWanted) => {
    if (!isCurrent() || !settle(isWanted)) return;
    storage.removeItem(NOTE);
    void sendBroughtWords();
  });
}

function isAnnounced(): boolean {
  const note = storage.getItem(NOTE);
  return note !== null && note !== QUESTION;
}

/** Whoever has studied as a guest goes on from there with an account. */
export const guestWordsAlong: BringAlong = {
  announce() {
    if (!isAnnounced() && freeWords().length > 0) storage.setItem(NOTE, SIGN_IN);
  },
  isAnnounced,
  callOff: () => storage.removeItem(NOTE),

  async bring(userId) {
    const note = storage.getItem(NOTE);
    // The guest may have learned more since the sign-in was cut off.
    if (note === userId) giveTo(userId);
    else if (note) await offerWords(userId);
    await sendBroughtWords();
    // What a server refuses must not make every start wait; a lost connection comes back.
    const isOver = broughtWords.waiting().length === 0 || onlineManager.isOnline();
    if (isOver && storage.getItem(NOTE) === userId) storage.removeItem(NOTE);
  },
};
