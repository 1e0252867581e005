import { apiClient } from '../api/apiClient';
import type { TransformListRequest, TransformPage } from '../records/practice';

export const transformApi = {
  /** The conjugated forms of words, page by page. The reply has no code, only `success`. */
  listTransform: (category: number, word: string, pageNum: number, pageSize = 20, language = 'ja') =>
    apiClient.postTransform<TransformPage>('/api/learn/transform/list', {
      language,
      category,
      word,
      pageNum,
      pageSize,
    } satisfies TransformListRequest),
};
