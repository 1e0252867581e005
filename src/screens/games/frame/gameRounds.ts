import { createStore } from 'zustand/vanilla';
import { unwrap, unwrapData } from '../../../core/api/apiClient';
import { activeBookApi } from '../../../core/endpoints/activeBookApi';
import { bookApi } from '../../../core/endpoints/bookApi';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { WordPracticeSource } from '../../../core/records/study';
import { chromeT } from '../../../i18n/uiLocale';
import { toWrongPracticeWord } from '../../../learning/forms/listedWordToClassroom';
import {
  isWrongRound,
  type PracticeSession,
  practiceSession,
} from '../../../learning/practice/practiceSession';
import { queueFilter } from '../../../learning/practice/useWrongPractice';

export type GameScreenState =
  | { kind: 'checking' }
  | { kind: 'allowed'; round: PracticeSession | null }
  | { kind: 'failed'; message: string };

/** The result of reading the learner's practice source. */
interface SourceRead {
  data?: WordPracticeSource;
  error?: Error | null;
}

const failed = (error: unknown): GameScreenState => ({
  kind: 'failed',
  message: (error instanceof Error && error.message) || chromeT('common.loadFailed'),
});

type QueueFilter = Parameters<typeof bookApi.getWrongPracticeQueue>[0];

async function missedWords(filter: QueueFilter) {
  const queue = unwrap(await bookApi.getWrongPracticeQueue(filter));
  return (queue?.records ?? []).map(toWrongPracticeWord);
}

/**
 * Decides which words a game gets: those that another page handed over, or rounds of missed words, each with new ones
 * until all had their turn.
 */
export function createGameRounds(leave: () => void) {
  const state = createStore<GameScreenState>(() => ({ kind: 'checking' }));
  let waiting: PracticeSession | null = null;
  let hasChecked = false;
  let isLoading = false;
  let isClosed = false;
  /** A failure after a round repeats the next round; otherwise the first check is repeated. */
  let isAfterRound = false;
  const played = new Set<string>();

  function begin(round: PracticeSession | null): void {
    const isMissed = isWrongRound(round);
    if (isMissed) for (const { id } of round?.words ?? []) played.add(id);
    // An empty list counts as none, except for missed words: all of them may be known by now.
    const isList = isMissed || !!round?.words.length;
    state.setState({ kind: 'allowed', round: isList ? round : null }, true);
  }

  /** Runs one load at a time, and drops answers that come after the screen was closed. */
  async function load(read: () => Promise<PracticeSession | null | 'leave'>): Promise<void> {
    if (isLoading) return;
    isLoading = true;
    state.setState({ kind: 'checking' }, true);
    const outcome = await read().catch(failed);
    isLoading = false;
    if (isClosed) return;
    if (outcome === 'leave') leave();
    else if (outcome && 'kind' in outcome) state.setState(outcome, true);
    else begin(outcome);
  }

  function missedRound(words: Awaited<ReturnType<typeof missedWords>>, scope?: WordPracticeSource) {
    if (words.length === 0) throw new Error(chromeT('study.wrongNoWords'));
    return practiceSession(words, undefined, 'wrong_answers', getLearningLanguage(), scope);
  }

  async function firstRound({ mastery, lastRating, dueOnly, roundSize }: WordPracticeSource) {
    const languageCode = getLearningLanguage();
    return missedRound(await missedWords({ languageCode, mastery, lastRating, dueOnly, roundSize }));
  }

  async function nextRound() {
    const languageCode = getLearningLanguage();
    const source = waiting?.scope?.temporary
      ? waiting.scope
      : unwrapData(await activeBookApi.getWordPracticeSource(languageCode));
    if (source.source !== 'wrong_answers') return 'leave';
    const filter = { ...queueFilter(source), languageCode };
    let words = await missedWords({ ...filter, excludeWordIds: [...played] });
    if (words.length === 0 && played.size > 0) {
      played.clear();
      words = await missedWords(filter);
    }
    const round = missedRound(words, source);
    isAfterRound = false;
    return round;
  }

  function check({ data, error }: SourceRead): void {
    hasChecked = true;
    if (error) state.setState(failed(error), true);
    else if (!waiting && data?.source === 'wrong_answers') void load(() => firstRound(data));
    else begin(waiting);
  }

  function next(): void {
    isAfterRound = true;
    void load(nextRound);
  }

  return {
    state,
    /** To be called when the screen opens, with the words that wait for the game. */
    open(session: PracticeSession | null): void {
      waiting = session;
      isClosed = false;
    },
    close(): void {
      isClosed = true;
    },
    /** To be called once the practice source has been read, or at once for guests, who have none. */
    checkOnce(source: SourceRead): void {
      if (!hasChecked) check(source);
    },
    next,
    /** Repeats the failed step, and reads the source again if that had failed. */
    async retry(source: SourceRead, readAgain: () => Promise<SourceRead>): Promise<void> {
      if (isAfterRound) next();
      else check(source.error ? await readAgain() : source);
    },
  };
}
