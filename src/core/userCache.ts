import { installable } from './installable';
import { storage } from './storage/storage';
import { readJson, writeJson } from './storage/storedJson';

const STORAGE_KEY = 'user_cache';
const LIFETIME = 30 * 24 * 60 * 60 * 1000;
/** Earlier versions sealed the whole text, and the key is gone. */
const SEALED = 'enc:v1:';

interface Entry {
  data: unknown;
  timestamp: number;
  expiresAt: number;
}

type Family = 'vocabularyBooks' | 'wordCourseLists' | 'learningSettings';
const FAMILIES: Family[] = ['vocabularyBooks', 'wordCourseLists', 'learningSettings'];

interface CacheRecord extends Partial<Record<Family, Record<string, Entry>>> {
  userInfo?: Entry;
  vocabularyBookProgress?: Record<string, unknown>;
}

const newEntry = (data: unknown): Entry => {
  const timestamp = Date.now();
  return { data, timestamp, expiresAt: timestamp + LIFETIME };
};

const isLive = (entry?: Entry): boolean => Date.now() <= Number(entry?.expiresAt);

const only = <T>(entries: Record<string, T> | null | undefined, keep: (key: string, value: T) => boolean) =>
  Object.fromEntries(Object.entries(entries ?? {}).filter(([key, value]) => keep(key, value)));

/** What is stored and still live; null when nothing readable is there. */
function read(): CacheRecord | null {
  if (storage.getItem(STORAGE_KEY)?.startsWith(SEALED)) storage.removeItem(STORAGE_KEY);
  const stored = readJson(STORAGE_KEY) as CacheRecord | null;
  if (!stored || typeof stored !== 'object') return null;
  const live: CacheRecord = {};
  if (isLive(stored.userInfo)) live.userInfo = stored.userInfo;
  for (const family of FAMILIES) {
    const entries = only(stored[family], (_, entry) => isLive(entry));
    if (Object.keys(entries).length > 0) live[family] = entries;
  }
  if (stored.vocabularyBookProgress) live.vocabularyBookProgress = stored.vocabularyBookProgress;
  return live;
}

/** Without room nothing is kept: the old record would be wrong by now. */
function write(record: CacheRecord): void {
  if (!writeJson(STORAGE_KEY, record)) storage.removeItem(STORAGE_KEY);
}

const get = <T>(family: Family, key: string) => (read()?.[family]?.[key]?.data ?? null) as T | null;

function set(family: Family, key: string, data: unknown): void {
  const record = read() ?? {};
  write({ ...record, [family]: { ...record[family], [key]: newEntry(data) } });
}

function clear(member: Family | 'vocabularyBookProgress', isMeant: (key: string) => boolean): void {
  const record = read();
  if (record) write({ ...record, [member]: only<unknown>(record[member], (key) => !isMeant(key)) });
}

const bookKey = (userId: string, language = '') => `${userId}_${language || 'default'}`;
const courseListKey = (language: string) => `list-word--book-${language}`;
const settingsKey = (userId: string, bookId: string) => `learning-settings-${userId}-${bookId}`;
const progressKey = (...parts: string[]) => ['vocab_progress', ...parts].join('_');

/** A few answers of the server about one learner, kept on the device for 30 days or until the sign-out. */
export const mobileUserCache = {
  getUserInfo: <T>() => (read()?.userInfo?.data ?? null) as T | null,
  setUserInfo: (user: unknown) => write({ ...read(), userInfo: newEntry(user) }),
  clearUserInfo(): void {
    const record = read();
    if (record) write({ ...record, userInfo: undefined });
  },

  getVocabularyBook: <T>(userId: string, language?: string) =>
    get<T>('vocabularyBooks', bookKey(userId, language)),
  setVocabularyBook: (userId: string, language: string | undefined, book: unknown) =>
    set('vocabularyBooks', bookKey(userId, language), book),
  /** Without a language all books of that learner, without a learner all books. */
  clearVocabularyBook: (userId?: string, language?: string) =>
    clear('vocabularyBooks', (key) => {
      if (!userId) return true;
      return language ? key === bookKey(userId, language) : key.startsWith(`${userId}_`);
    }),

  getWordCourseList: <T>(language: string) => get<T>('wordCourseLists', courseListKey(language)),
  setWordCourseList: (language: string, courses: unknown) =>
    set('wordCourseLists', courseListKey(language), courses),
  clearWordCourseList: (language?: string) =>
    clear('wordCourseLists', (key) => !language || key === courseListKey(language)),

  getLearningSettings: <T>(userId: string, bookId: string) =>
    get<T>('learningSettings', settingsKey(userId, bookId)),
  setLearningSettings: (userId: string, bookId: string, settings: unknown) =>
    set('learningSettings', settingsKey(userId, bookId), settings),
  clearLearningSettings: (userId?: string, bookId?: string) =>
    clear('learningSettings', (key) => {
      if (!userId) return true;
      return bookId ? key === settingsKey(userId, bookId) : key.startsWith(settingsKey(userId, ''));
    }),

  // The refresh token has moved to the credential store; these stay for callers that still ask here.
  getRefreshToken: (): string | null => null,
  setRefreshToken: (_token: string): void => {},
  clearRefreshToken: (): void => {},

  getVocabularyBookProgress: <T>(first: string, second: string, third: string) =>
    (read()?.vocabularyBookProgress?.[progressKey(first, second, third)] ?? null) as T | null,
  setVocabularyBookProgress(first: string, second: string, third: string, value: unknown): void {
    const record = read() ?? {};
    const progress = { ...record.vocabularyBookProgress, [progressKey(first, second, third)]: value };
    write({ ...record, vocabularyBookProgress: progress });
  },
  clearVocabularyBookProgress: (first?: string, second?: string) =>
    clear('vocabularyBookProgress', (key) => {
      if (!first) return true;
      return key.startsWith(`${second ? progressKey(first, second) : progressKey(first)}_`);
    }),

  clearAll: (): void => storage.removeItem(STORAGE_KEY),

  /** Earlier versions kept the refresh token in here. */
  migrateOldCache(): void {
    const text = storage.getItem(STORAGE_KEY);
    if (!text) return;
    const stored = readJson(STORAGE_KEY);
    if (text.startsWith(SEALED) || !stored) storage.removeItem(STORAGE_KEY);
    else if (Object.hasOwn(stored, 'refreshToken')) write(read() ?? {});
  },
};

export const [userCache, setUserCache] = installable<typeof mobileUserCache>(
  '[core] userCache not initialized. Call setUserCache() before using any API module.',
);
