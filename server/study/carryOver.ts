import type { LanguageCode } from '../../src/core/language';
import { addDays } from '../../src/core/time/dates';
import { allAccounts } from '../accounts/accounts';
import { type Collection, collection, save } from '../records';
import { type Action, allActions } from './actions';
import { learnerWords } from './learnerWords';
import { type Memory, rate } from './memory';
import { ownBooks, ownWords } from './ownBooks';
import { settingsOf } from './settings';

const done = collection<{ at: number }>('carried-over');

/** Brings a review forward when today's rules would have it sooner for the same ratings; puts nothing off. */
function reschedule(memory: Memory, ratings: Action[], userId: string): Memory {
  const replayed = ratings
    .filter(({ day }) => day >= memory.learnedOn)
    .reduce<Memory | undefined>(
      (known, { rating, day }) => rate(known, rating, day, Date.parse(day), settingsOf(userId)),
      undefined,
    );
  // A decision of the learner's may have changed the schedule since.
  if (replayed?.reviewedOn !== memory.reviewedOn || replayed.interval >= memory.interval) return memory;
  const { interval } = replayed;
  return { ...memory, interval, due: addDays(memory.reviewedOn, interval) };
}

function rescheduleAll(userId: string): void {
  const ratings = new Map<string, Action[]>();
  const languages = new Set<LanguageCode>();
  for (const action of allActions(userId)) {
    ratings.set(action.wordId, [...(ratings.get(action.wordId) ?? []), action]);
    languages.add(action.language);
  }
  const own = ownBooks(userId).values();
  const books: Collection<{ memory?: Memory }>[] = [
    ...[...languages].map((language) => learnerWords(userId, language)),
    ...own.map(({ id }) => ownWords(userId, id)),
  ];
  for (const words of books) {
    const changes = words.all().flatMap(([id, word]) => {
      const memory = word.memory && reschedule(word.memory, ratings.get(id) ?? [], userId);
      return memory === word.memory ? [] : [words.put(id, { ...word, memory })];
    });
    save(...changes);
  }
}

/**
 * Schedules once grew by the planned days, so that a word practised on five days in a row went away for half a year.
 * Records from that time are mended at the first start.
 */
export function carryOverSchedules(): void {
  if (done.get('schedules')) return;
  for (const { id } of allAccounts()) rescheduleAll(id);
  save(done.put('schedules', { at: Date.now() }));
}
