/*
 * Asks for the learning dashboard of one user and one book, either with a flag for each part or,
 * on a second path, with the two ids alone. The class holds no state, so a single shared instance
 * is enough.
 */
import { apiClient } from '../api/apiClient';
import type { LearningHub } from '../records/progress';

interface LearningHubRequest {
  userId: string;
  bookId: string;
  includeSchedule: boolean;
  includeClassification: boolean;
  includeHistory: boolean;
  includeRetention: boolean;
  includeWeakWords: boolean;
  includeRecentWords: boolean;
  includeBookAnalysis: boolean;
}

export class LearningHubApi {
  getLearningHub(request: LearningHubRequest) {
    return apiClient.post<LearningHub>('/api/dashboard/learning-hub', request);
  }
  getLearningHubFull(userId: string, bookId: string) {
    return apiClient.post<LearningHub>('/api/dashboard/learning-hub-full', { userId, bookId });
  }
}

export const learningHubApi = new LearningHubApi();
