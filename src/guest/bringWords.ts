import { academyProgress } from '../core/academyProgress';
import { unwrapData } from '../core/api/apiClient';
import { bookApi } from '../core/endpoints/bookApi';
import { getLearningLanguage } from '../core/learningLanguage';
import { type BroughtWord, broughtWords, sendBroughtWords } from '../core/outbox/broughtWords';
import { queryClient } from '../core/queries/queryClient';
import { storage } from '../core/storage/storage';
import { readTable, writeJson } from '../core/storage/storedJson';
import { getStudyDayString } from '../core/time/studyClock';
import { preloadGuestContent } from '../dictionary/builtInBook';
import { fetchMessages } from '../i18n/messages';
import { askToAddWords } from './addWordsQuestion';
import { koreanStarterBook } from './starterBook';
import { starterGuestProgress } from './starterProgress';
import type { StarterGuestProgressEntry } from './starterSchedule';
import { NOTE, QUESTION, TAKEN, takenWords, unclaimedWords } from './unclaimedWords';

/** Earlier versions noted only the account that got the words. */
const GIVEN = 'guest-words-given';

/** After these, about half a minute, the next start or the next return to the app tries again. */
const TRIES = 5;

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

/** How the guest knew the words that this account has taken: some may be answered again before they have all arrived. */
const ownKey = () => academyProgress.accountKey('guest-words-brought');

/** Puts them on their way. False when the device has no room for that. */
function dispatch(words: readonly [wordId: string, StarterGuestProgressEntry][]): boolean {
  const { bookId } = koreanStarterBook();
  const isKept = broughtWords.add(words.map(([wordId, entry]) => toBroughtWord(bookId, wordId, entry)));
  if (isKept) writeJson(ownKey(), { ...readTable(ownKey()), ...Object.fromEntries(words) });
  return isKept;
}

/** From now on the words belong to this account, or to none. False when the device has no room to note that. */
function settle(isWanted: boolean): boolean {
  const taken = takenWords();
  const words = unclaimedWords();
  // Words that an earlier version has given to an account belong to it, whatever is answered here.
  const isTaken = isWanted || storage.getItem(GIVEN) !== null;
  if (isTaken && !writeJson(TAKEN, [...taken, ...words.map(([wordId]) => wordId)])) return false;
  if (isWanted && !dispatch(words)) {
    writeJson(TAKEN, taken);
    return false;
  }
  storage.removeItem(GIVEN);
  return true;
}

function giveTo(userId: string): void {
  if (settle(true)) storage.setItem(NOTE, userId);
}

/** The guest may have studied since the sign-in was cut off: new words, and some that are on their way or there. */
function goOn(userId: string): void {
  const known = starterGuestProgress();
  const before = Object.entries(readTable<StarterGuestProgressEntry>(ownKey()));
  dispatch(
    before.flatMap(([wordId, entry]) => {
      const now = known[wordId];
      return now && JSON.stringify(now) !== JSON.stringify(entry) ? [[wordId, now]] : [];
    }),
  );
  giveTo(userId);
}

/** Tried several times: the line may be bad just after a sign-in, and a failure says nothing about the account. */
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

/** The sign-in, or the start, in which the learner was asked. */
let askedIn = -1;

async function offerWords(userId: string): Promise<void> {
  const isCurrent = () => academyProgress.identity === userId && storage.getItem(NOTE) !== null;
  const formerOwner = storage.getItem(GIVEN);
  const isForAnother = formerOwner && formerOwner !== userId;
  if (isForAnother || unclaimedWords().length === 0) return storage.removeItem(NOTE);

  const isKnown = await hasBegun(userId, koreanStarterBook().bookId, isCurrent);
  if (!isCurrent()) return;
  if (!isKnown && !formerOwner) return giveTo(userId);
  await fetchMessages();
  if (!isCurrent()) return;
  // Asks first, because the account may be somebody else's.
  storage.setItem(NOTE, QUESTION);
  if (askedIn === academyProgress.epoch) return;
  askedIn = academyProgress.epoch;
  askToAddWords(userId, unclaimedWords().length, (isWanted) => {
    if (!isCurrent() || !settle(isWanted)) return;
    storage.removeItem(NOTE);
    void sendBroughtWords();
  });
}

/** Goes on with what the note says, for an account that the server has confirmed. */
export async function bringWords(userId: string): Promise<void> {
  await preloadGuestContent();
  if (academyProgress.identity !== userId) return;
  if (storage.getItem(NOTE) === userId) goOn(userId);
  else await offerWords(userId);
}
