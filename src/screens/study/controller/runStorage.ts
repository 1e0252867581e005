import type { ClassroomWord } from '../../../core/records/word';
import { mmkv, storage } from '../../../core/storage/storage';
import { builtInEntry } from '../../../guest/guestContent';
import { isKoreanGuestBook } from '../../../guest/starterBook';
import { guestWordDetail } from '../../../learning/forms/guestWords';
import type { PracticeRound } from '../../../learning/practice/useWrongPractice';
import type { CustomBookReview } from '../../../learning/reviews/customBookReview';
import { initialStudyFlowState } from '../studyFlow';
import type { StudyRun } from './studyRun';

const RUNS = 'study-session-v2:';
const DAY_LISTS = 'study-extra-batch:v1:';

/** What else is kept with a run. */
interface RunCompany {
  customReview: CustomBookReview | null;
  /** Only while wrong answers are practised. */
  wrongPracticeSource?: PracticeRound;
}

export interface StudySessionSnapshot extends Omit<StudyRun, 'key' | 'words'>, RunCompany {
  words: StoredWord[];
}

/** The day's practice of wrong answers has a session of its own. */
export const wrongPracticeSessionKey = (userId: string, studyDay: string): string =>
  `${userId}:wrong_answers:wrong:${studyDay}`;

/** A word of the built-in book is kept in short: its classes are missing, and are looked up there again. */
type StoredWord = Omit<ClassroomWord, 'classes'> & Partial<Pick<ClassroomWord, 'classes'>>;

function toStored(word: ClassroomWord): StoredWord {
  if (word.classes.length === 0 || !isKoreanGuestBook() || !builtInEntry(word.id)) return word;
  const { id, word: text, reading, translation, learningType } = word;
  return { id, word: text, reading, translation, learningType };
}

function fromStored({ classes, ...word }: StoredWord): ClassroomWord {
  const builtIn = classes ? undefined : guestWordDetail(word.id);
  return builtIn ? { ...builtIn, learningType: word.learningType } : { ...word, classes: classes ?? [] };
}

/** The words are most of a snapshot, and stay the same for many steps. */
const wordTexts = new WeakMap<ClassroomWord[], string>();

function textOf(words: ClassroomWord[]): string {
  const text = wordTexts.get(words) ?? JSON.stringify(words.map(toStored));
  wordTexts.set(words, text);
  return text;
}

export function writeRun({ key, words, ...run }: StudyRun, company: RunCompany): void {
  const rest = JSON.stringify({ ...run, ...company });
  storage.setItem(RUNS + key, `{"words":${textOf(words)},${rest.slice(1)}`);
}

export const removeRun = (key: string): void => storage.removeItem(RUNS + key);

/** What is stored for a session, whether or not it is a run that can be gone on with. */
export function readSnapshot(key: string): Partial<StudySessionSnapshot> | null {
  const text = storage.getItem(RUNS + key);
  if (text === null) return null;
  try {
    return (JSON.parse(text) as Partial<StudySessionSnapshot> | null) ?? {};
  } catch {
    removeRun(key);
    return null;
  }
}

export function readRun(key: string): StudyRun | null {
  const stored = readSnapshot(key);
  if (!stored?.state?.stage || !stored.words?.length) return null;
  const {
    startTime = Date.now(),
    duration,
    pending = null,
    masteryRevision = 0,
    extraBatch = false,
  } = stored;
  const state = { ...initialStudyFlowState, ...stored.state };
  const words = stored.words.map(fromStored);
  return { key, state, words, startTime, duration, pending, masteryRevision, extraBatch };
}

const dayBefore = (studyDay: string) =>
  new Date(Date.parse(`${studyDay}T12:00:00Z`) - 86_400_000).toISOString().slice(0, 10);

/** Nobody comes back to a run once its day and the next are over; a browser's store is small. */
export function removeOldRuns(studyDay: string): void {
  const oldest = dayBefore(studyDay);
  for (const key of mmkv.getAllKeys()) {
    if (!key.startsWith(RUNS) && !key.startsWith(DAY_LISTS)) continue;
    if (key.slice(-studyDay.length) < oldest) storage.removeItem(key);
  }
}
