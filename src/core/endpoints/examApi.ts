/*
 * Turns each exam operation into one request under `/api/exam/` and returns the client's promise
 * as it is. Reads go through `get`, which writes filters into the query string, and submissions go
 * through `post`, which sends them as the body. Drafts are saved and deleted by calling the client
 * directly, as the two helpers cover just GET and POST. Nothing is cached or changed on the way
 * back.
 */
import { apiClient } from '../api/apiClient';
import type {
  ExamAttemptDraft,
  ExamAttemptPage,
  ExamAttemptReview,
  ExamDashboard,
  ExamDraftTarget,
  ExamKnowledgePointStudy,
  ExamKnowledgeTree,
  ExamMockSet,
  ExamPack,
  ExamPaper,
  ExamQuestion,
  ExamReviewQueue,
  ExamReviewSummary,
  ExamRound,
  ExamRunEnd,
  ExamSubmission,
  ExamWeakWord,
  KnowledgePracticeResult,
  KnowledgeReviewResult,
} from '../records/exam';
import { queryString } from './queryString';

/**
 * Undefined, null and empty members are left out, but false is kept: `{ languageCode: 'kr',
 * examFamily: '' }` gives `?languageCode=kr`, and `{ includeTeaching: false }` gives
 * `?includeTeaching=false`.
 */
const get = <T>(path: string, parameters: object = {}) =>
  apiClient.get<T>(`/api/exam/${path}${queryString(parameters)}`);
const post = <T>(path: string, body: object) => apiClient.post<T>(`/api/exam/${path}`, body);

/**
 * Picks the three members that name a draft, so reading and deleting ask for it in the same way
 * and nothing else from the object gets into the query. A missing mode counts as `practice`.
 */
const draftOf = ({ targetType, targetId, mode = 'practice' }: ExamDraftTarget) => ({
  targetType,
  targetId,
  mode,
});

/**
 * With no member set, the request is plain `/api/exam/papers`, without a question mark.
 */
interface PaperFilter {
  languageCode?: string;
  examFamily?: string;
  examLevel?: string;
  includeQuestionIndex?: boolean;
}

/** Scoring, levels and the dates of reviews are all the server's. */
export const examApi = {
  getCatalog: (languageCode: string) => get<unknown>('catalog', { languageCode }),

  listPapers: (filter: PaperFilter = {}) => get<ExamPaper[]>('papers', filter),
  getPaper: (id: string) => get<ExamPaper>(`papers/${id}`),
  // The flag is sent even when it is false, whereas `listVariationQuestions` sends it only if the
  // caller sets it.
  listQuestions: (id: string, includeTeaching = false) =>
    get<ExamQuestion[]>(`papers/${id}/questions`, { includeTeaching }),
  listMockSets: (id: string) => get<ExamMockSet[]>(`papers/${id}/mock-sets`),
  listVariationQuestions: (id: string, options: { includeTeaching?: boolean } = {}) =>
    get<ExamQuestion[]>(`papers/${id}/variation-questions`, options),
  listLessonPacks: (id: string) => get<ExamPack[]>(`papers/${id}/lesson-packs`),
  listTrainingPacks: (id: string) => get<ExamPack[]>(`papers/${id}/training-packs`),
  submitAttempt: (id: string, submission: ExamSubmission) =>
    post<{ attemptId: string }>(`papers/${id}/attempts/submit`, submission),

  getMockSet: (id: string, includeTeaching = false) =>
    get<ExamMockSet>(`mock-sets/${id}`, { includeTeaching }),
  submitMockSetAttempt: (id: string, submission: ExamSubmission) =>
    post<{ attemptId: string }>(`mock-sets/${id}/attempts/submit`, submission),
  getLessonPack: (id: string) => get<ExamPack>(`lesson-packs/${id}`),
  getTrainingPack: (id: string) => get<ExamPack>(`training-packs/${id}`),
  getAttemptReview: (id: string) => get<ExamAttemptReview>(`attempts/${id}/review`),

  getKnowledgeTree: (filter: { languageCode?: string; examFamily?: string; level?: string } = {}) =>
    get<ExamKnowledgeTree>('knowledge-tree', filter),
  getKnowledgePointStudy: (id: string) => get<ExamKnowledgePointStudy>(`knowledge-points/${id}`),
  submitKnowledgePractice: (id: string, round: ExamRound) =>
    post<KnowledgePracticeResult>(`knowledge-points/${id}/practice`, round),

  listWeakVocabulary: (languageCode: string) => get<ExamWeakWord[]>('me/weak-vocabulary', { languageCode }),
  // Shares its path with `getReviewQueue`; the flag alone asks for the short form. It stands after
  // the spread so that a filter cannot override it. The answer may be of either type, so callers
  // have to tell them apart.
  getReviewSummary: (filter: { languageCode?: string; examFamily?: string } = {}) =>
    get<ExamReviewSummary | ExamReviewQueue>('me/reviews', { ...filter, summaryOnly: true }),
  getReviewQueue: (filter: { languageCode?: string } = {}) => get<ExamReviewQueue>('me/reviews', filter),
  submitKnowledgeReview: (id: string, round: ExamRound) =>
    post<KnowledgeReviewResult>(`me/reviews/${id}`, round),

  listMyAttempts: (filter: { languageCode?: string; page?: number; pageSize?: number } = {}) =>
    get<ExamAttemptPage>('me/attempts', filter),
  getMyDashboard: (
    filter: { languageCode?: string; examFamily?: string; level?: string; includeOverview?: boolean } = {},
  ) => get<ExamDashboard>('me/dashboard', filter),

  /** `runId`: what this device knows. The server says when that run was handed in. */
  getAttemptDraft: ({ runId, ...target }: ExamDraftTarget & { runId?: string }) =>
    get<(ExamAttemptDraft & Partial<ExamRunEnd>) | null>('drafts', { ...draftOf(target), runId }),
  // The draft is sent whole and no default mode is filled in, unlike in reading and deleting.
  saveAttemptDraft: (draft: ExamAttemptDraft) =>
    apiClient.put<Partial<ExamRunEnd> | null>('/api/exam/drafts', draft),
  // The key travels in the query, not in a body, for example
  // `?targetType=paper&targetId=p&mode=practice`.
  deleteAttemptDraft: (target: ExamDraftTarget) =>
    apiClient.delete<null>(`/api/exam/drafts${queryString(draftOf(target))}`),
};
