import { apiClient } from '../api/apiClient';
import type { VocabularyCourse } from '../records/book';
import type { ApiEnvelope } from '../records/envelope';
import type {
  BrowsePage,
  DailyStudyWords,
  LearningPlan,
  MixedRecord,
  PlanBatchWords,
  QuickBrowseItem,
} from '../records/study';
import { userCache } from '../userCache';
import { cachedRead } from './cachedRead';
import { type CatalogEntry, normalizePublicVocabularyCourses } from './publicCatalog';
import { postPublic } from './publicRequest';
import { vocabularyBookAt } from './vocabularyBook';

const post = <T = unknown>(path: string, body: object) =>
  apiClient.post<T>(`/api/words/vocabulary/${path}`, body);

/** A question about one learner's book. */
const aboutBook = (path: string) => (userId: string, bookId: string) => post(path, { userId, bookId });
const aboutWord = (path: string) => (userId: string, wordId: string) => post(path, { userId, wordId });
const aboutUser = (path: string) => (userId: string) => post(path, { userId });
const withRequest = (path: string) => (request: object) => post(path, request);

/** Marks a word of a course as known or as difficult. */
const markWord = (path: string) => (userId: string, courseId: string, wordId: string, language: string) =>
  post(path, { userId, courseId, wordId, language });

/** A change of a learner's vocabulary books; what the device knows of them is then out of date. */
const changeBook = (path: string) => async (request: { userId: string; [more: string]: unknown }) => {
  const reply = await post(path, request);
  if (reply.success) userCache.clearVocabularyBook(request.userId);
  return reply;
};

const byCourseName = (a: { course?: string }, b: { course?: string }) =>
  (a.course ?? '').localeCompare(b.course ?? '', 'zh-Hans-CN', { sensitivity: 'base', numeric: true });

interface LearningSettings {
  userId: string;
  bookId: string;
  [more: string]: unknown;
}

/** The word books of the catalogue: their plan, their words and the learner's marks. */
export const vocabularyApi = {
  async getPublicCatalog(languageCode: string): Promise<ApiEnvelope<VocabularyCourse[]>> {
    const reply = await postPublic<CatalogEntry[]>('/api/settings/languages/books', {
      code: languageCode || 'ja',
    });
    if (reply.code !== 200 || !Array.isArray(reply.data)) return reply as ApiEnvelope<never>;
    return { ...reply, data: normalizePublicVocabularyCourses(reply.data) };
  },

  getVocabularyBook: vocabularyBookAt('/api/words/vocabulary/get-vocabulary-book'),
  clearVocabularyBookCache: (userId?: string, language?: string) =>
    userCache.clearVocabularyBook(userId, language),
  createVocabularyBook: changeBook('create-vocabulary-book'),
  updateVocabularyBook: changeBook('update-vocabulary-book'),

  getLearningPlan: (userId: string, bookId: string) =>
    post<LearningPlan>('learning-plan', { userId, bookId }),
  /** Without a date: the server's current plan day. */
  getDailyStudyWords: (
    userId: string,
    bookId: string,
    date?: string,
    options?: { includeCompleted?: boolean; includeFullWords?: boolean },
  ) => post<DailyStudyWords>('learning-plan/daily-words', { userId, bookId, date, ...options }),
  getLearningPlanBatchWords: (
    userId: string,
    bookId: string,
    date: string,
    options?: { dates?: string[]; includeFullWords?: boolean },
  ) => post<PlanBatchWords>('learning-plan/batch-words', { userId, bookId, date, ...options }),
  getNextBatchWords: (userId: string, bookId: string, count = 0) =>
    post<{ words?: { wordId: string }[] }>('learning-plan/next-batch', { userId, bookId, count }),
  getLearningMixed: (request: {
    userId: string;
    bookId: string;
    dailyNewLimit?: number;
    dailyReviewLimit?: number;
    wordOrder?: string;
  }) => post<{ records?: MixedRecord[] }>('learning/mixed', request),

  browseWordBook: (
    userId: string,
    bookId: string,
    offset = 0,
    limit = 50,
    { filter, order, seed, includeFullWords }: BrowseOptions = {},
  ) => post<BrowsePage>('browse', { userId, bookId, offset, limit, filter, order, seed, includeFullWords }),
  quickBrowse: (request: QuickBrowseRequest) =>
    post<{ total: number; items: QuickBrowseItem[] }>('quick-browse', request),
  setQuickMastery: (request: QuickMasteryRequest) => post('quick-browse/mastery', request),

  addToKnown: markWord('known/add'),
  batchAddToKnown: withRequest('known/batch-add'),
  removeFromKnown: aboutWord('known/remove'),
  getKnownCount: aboutUser('known/count'),
  addToDifficult: markWord('difficult/add'),
  batchAddToDifficult: withRequest('difficult/batch-add'),
  removeFromDifficult: aboutWord('difficult/remove'),
  getDifficultCount: aboutUser('difficult/count'),

  async getCourses(languageCode: string): Promise<ApiEnvelope<{ course?: string }[]>> {
    const language = languageCode || 'ja';
    const reply = await cachedRead<{ course?: string }[]>({
      entry: {
        get: () => userCache.getWordCourseList(language),
        set: (courses) => userCache.setWordCourseList(language, courses),
      },
      force: false,
      send: () => post<{ course?: string }[]>('courses', { languageCode: language }),
      succeeded: ({ code }) => code === 200,
    });
    return Array.isArray(reply.data) ? { ...reply, data: [...reply.data].sort(byCourseName) } : reply;
  },
  getWords: withRequest('words'),

  getLearningSettings: (userId: string, bookId: string, force = false) =>
    cachedRead<LearningSettings>({
      entry: {
        get: () => userCache.getLearningSettings(userId, bookId),
        set: (settings) => userCache.setLearningSettings(userId, bookId, settings),
      },
      force,
      send: () => post<LearningSettings>('learning-settings-get', { userId, bookId }),
      succeeded: (reply) => reply.success === true,
    }),
  async updateLearningSettings(request: LearningSettings): Promise<ApiEnvelope<LearningSettings>> {
    const reply = await post<LearningSettings>('learning-settings', request);
    if (reply.success && reply.data) {
      userCache.setLearningSettings(request.userId, request.bookId, reply.data);
    }
    return reply;
  },

  getLearningStats: aboutBook('learning-stats'),
  getLearningHistory: aboutBook('learning-history'),
  getRetentionCurve: aboutBook('retention-curve'),
  getWordClassification: aboutBook('word-classification'),
  getWeakWords: aboutBook('weak-words'),
  getRecentLearnedWords: aboutBook('recent-learned'),
  getVocabularyDistribution: aboutBook('distribution'),
  getLearningOverview: aboutBook('learning-overview'),
  getSM2Schedule: (userId: string, bookId: string, startDate: string, endDate: string) =>
    post('sm2-schedule', { userId, bookId, startDate, endDate }),
  getBookAnalysis: (bookId: string) => post('book-analysis', { bookId }),
  rateWord: withRequest('rate-word'),
};

/** @public The same by another name. */
export const wordApi = vocabularyApi;

interface BrowseOptions {
  /** A mastery filter of the flash cards. */
  filter?: string;
  order?: 'forward' | 'reverse' | 'random';
  /** Fixes a random order. */
  seed?: string;
  includeFullWords?: boolean;
}

interface QuickBrowseRequest {
  bookId?: string;
  bookType?: string;
  catalogPreview?: boolean;
  query?: string;
  filter?: string;
  offset: number;
  limit: number;
}

interface QuickMasteryRequest {
  bookId?: string;
  bookType?: string;
  wordId: string;
  mastered: boolean;
}
