import { apiClient } from '../api/apiClient';

const post = <T = unknown>(path: string, body: object) =>
  apiClient.post<T>(`/api/words/starter-review/${path}`, body);

/** Item keys begin with "letter:", "vocab:", "grammar:" or "gpoint:". */
export interface StarterReviewState {
  items: { itemKey: string; dueNow: boolean }[];
}

export const starterReviewApi = {
  getState: (languageCode: string) => post<StarterReviewState>('state', { languageCode }),
  enroll: (languageCode: string, itemKeys: string[]) => post('enroll', { languageCode, itemKeys }),
  unenroll: (languageCode: string, itemKeys: string[]) => post('unenroll', { languageCode, itemKeys }),
  /** 0 forgot, 1 fuzzy, 2 remembered, 3 easy. The study day counts for a review that is sent late. */
  rate: (languageCode: string, itemKey: string, rating: 0 | 1 | 2 | 3, day?: string) =>
    post('rate', { languageCode, itemKey, rating, day }),
};
