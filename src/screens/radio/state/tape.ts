import { currentScope } from '../../../core/radioScope';
import {
  mergeStudyWords,
  readExtraStudyBatch,
  rememberTodayStudyWords,
} from '../../../learning/plan/todayStudyWords';
import { studyMasteredWordIDs } from '../../../learning/settings/studyPreferences';
import type { RadioWord } from '../../../platform/radioMedia';
import { buildQueue, type RadioSource, type RadioWordGroups } from '../rules/buildQueue';
import { loadBookPage, loadBookRows, pageKey, wordsOfBook } from './bookPages';
import { type RadioScreenState, radio, type Surroundings, setRadio, useRadio } from './radioStore';
import { loadScope, readTape } from './record';
import { stop } from './stop';

/** How many words ahead the pages of a whole book are loaded. */
const AHEAD = 20;

/** Older marks of this device are ignored: the word may be in study again. */
function knownNow({ surroundings }: Pick<RadioScreenState, 'surroundings'>): Set<string> {
  const { userId, mastered } = surroundings ?? {};
  return new Set([...(mastered?.ids ?? []), ...studyMasteredWordIDs(userId, mastered?.revision)]);
}

/** Words that were studied today stay on the tape, even if the plan no longer lists them. */
function todayOf({ userId, book, studyDay, dayLists }: Surroundings, planned: RadioWord[]): RadioWord[] {
  const bookId = book?.id ?? '';
  const words = planned.map((word) => ({ ...word }));
  const studied = dayLists
    ? rememberTodayStudyWords(userId, bookId, words, studyDay)
    : (readExtraStudyBatch(userId, bookId, studyDay) ?? []);
  return mergeStudyWords(studied, words).map((word) => ({ ...word, source: 'today' }));
}

const withoutDay = (wordScope: string) => wordScope.slice(0, wordScope.lastIndexOf(':'));

/**
 * The lists to go on with until the server answers. On a later day the last words of today are yesterday's: whoever has
 * downloaded them finds them there.
 */
function keptLists({ storedGroups, wordScope }: RadioScreenState): RadioWordGroups | undefined {
  const { wordScope: keptFor = '', groups = {} } = storedGroups ?? {};
  if (keptFor === wordScope) return groups;
  if (withoutDay(keptFor) !== withoutDay(wordScope)) return undefined;
  const { today = [], yesterday, wrong } = groups;
  const heard = today.map((word) => ({ ...word, source: 'yesterday' as const }));
  return { yesterday: heard.length > 0 ? heard : yesterday, wrong };
}

function listsOf(state: RadioScreenState): RadioWordGroups {
  const { surroundings } = state;
  if (!surroundings) return {};
  const { userId, book, dayLists } = surroundings;
  if (!userId) return dayLists ?? {};
  if (!book) return {};
  const base = dayLists ?? keptLists(state);
  return { ...base, today: todayOf(surroundings, base?.today ?? []) };
}

/** Builds the tape again and continues at the same word, wherever that is now. */
function windTape(): void {
  const state = radio();
  const { sources, knownIds, shuffled, shuffleSeed, allPages, lists, wordScope } = state;
  const key = pageKey(state);
  const all = key ? { all: allPages.key === key ? wordsOfBook(allPages) : [] } : {};
  const queue = buildQueue({ ...lists, ...all }, sources, knownIds, shuffled, shuffleSeed);
  const queueContext = [wordScope, sources, shuffled, shuffleSeed].join(':');
  const held = queueContext === state.queueContext ? state.queue[state.index]?.id : undefined;
  const place = held && queue[state.index]?.id !== held ? queue.findIndex(({ id }) => id === held) : -1;
  setRadio({ queue, queueContext, ...(place >= 0 && { index: place }) });
}

/** For a new day or another book the tape begins again. A programme goes on playing. */
function insertTape(wordScope: string): void {
  const { activeMode, preparing, playingMode } = radio();
  if ([activeMode, preparing, playingMode].includes('walkman')) stop();
  setRadio((state) => ({
    wordScope,
    ...readTape(wordScope),
    ended: { ...state.ended, walkman: false },
    lists: {},
    queue: [],
    queueContext: '',
    allPages: { key: '', pages: {} },
  }));
}

/** Takes over what the app knows of the learner, their book and their day. */
export function surround(surroundings: Surroundings): void {
  const scope = currentScope();
  if (!scope) return;
  if (scope !== radio().loadedScope) {
    setRadio({ surroundings: null });
    loadScope(scope);
  }
  const { book, bookState, studyDay } = surroundings;
  const wordScope = `${scope}:${book?.id ?? ''}:${studyDay}`;
  // The tape is replaced first: otherwise its old place would be stored for the new day.
  if (bookState !== 'waiting' && wordScope !== radio().wordScope) insertTape(wordScope);
  setRadio((state) => ({
    surroundings,
    lists: listsOf({ ...state, surroundings }),
    knownIds: knownNow({ surroundings }),
  }));
}

/** Removes words that were marked as known elsewhere. */
export const forgetKnownWords = (): void => setRadio((state) => ({ knownIds: knownNow(state) }));

export function chooseSource(source: RadioSource): void {
  stop();
  setRadio({ sources: [source], index: 0, revealed: false });
}

type TapeSettings = Pick<
  RadioScreenState,
  'repeats' | 'speed' | 'shadow' | 'meaning' | 'example' | 'cover' | 'endlessLoop'
>;

/** Stops the sound; the new settings apply from the next start. */
export function changeTape(settings: Partial<TapeSettings>): void {
  stop();
  setRadio({ ...settings, ...(settings.endlessLoop && { finishAfterEpisode: false }) });
}

export function shuffleTape(shuffled: boolean): void {
  stop();
  setRadio(({ sources, index }) => ({
    shuffled,
    shuffleSeed: Date.now(),
    index: sources.includes('all') ? 0 : index,
  }));
}

useRadio.subscribe((now, before) => {
  const key = pageKey(now);
  if (key !== now.allPages.key) {
    setRadio({ allPages: { key, pages: {} } });
    if (key) void loadBookPage(0);
    return;
  }
  const parts = ['lists', 'sources', 'knownIds', 'shuffled', 'shuffleSeed', 'allPages', 'wordScope'] as const;
  if (parts.some((part) => now[part] !== before[part])) windTape();
  else if (key && now.index !== before.index) {
    loadBookRows(now.index, now.index);
    loadBookRows(now.index + AHEAD, now.index + AHEAD);
  }
});
