/*
 * Reads the guide status with a GET and reports one guide as completed with a POST to the same
 * path.
 */
import { apiClient } from '../api/apiClient';
import type { GuideStatus } from '../records/account';

const GUIDE_STATUS = '/api/user/guide-status';

export const guideApi = {
  getGuideStatus: () => apiClient.get<GuideStatus>(GUIDE_STATUS),
  completeGuide: (guideKey: string) => apiClient.post<unknown>(GUIDE_STATUS, { guideKey }),
};
