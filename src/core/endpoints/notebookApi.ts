/*
 * Reads and changes notebook entries, and computes a short hash of a record without sending
 * anything. Listing is a POST with its filter in the body, while a single entry is named in the
 * path.
 */
import { apiClient } from '../api/apiClient';
import type { Pagination } from '../records/customBook';
import type { NotebookEntry } from '../records/notebook';

interface NotebookFilter {
  languageCode?: string;
  page?: number;
  pageSize?: number;
  sortBy?: string;
  order?: string;
  contentType?: string;
  search?: string;
}

export const notebookApi = {
  getEntries: (filter: NotebookFilter = {}) =>
    apiClient.post<{ entries: NotebookEntry[]; pagination: Pagination }>(
      '/api/notebook/entries/list',
      filter,
    ),
  getEntriesByWord: (wordId: string) =>
    apiClient.get<NotebookEntry[]>(`/api/notebook/entries/word/${wordId}`),
  getEntry: (id: string) => apiClient.get<NotebookEntry>(`/api/notebook/entries/${id}`),
  createEntry: (entry: object) => apiClient.post<NotebookEntry>('/api/notebook/entries', entry),
  updateNote: (id: string, changes: { userNote: string }) =>
    apiClient.patch<unknown>(`/api/notebook/entries/${id}/note`, changes),
  deleteEntry: (id: string) => apiClient.delete<unknown>(`/api/notebook/entries/${id}`),
  checkEntry: (request: object) => apiClient.post<unknown>('/api/notebook/check', request),
  batchCheckEntries: (request: object) => apiClient.post<unknown>('/api/notebook/batch-check', request),
};

/** A short text that changes with the record's content, whatever the order of its members. @public */
export function generateContentHash(content: object): string {
  // The sorted key list makes `JSON.stringify` write the members in a fixed order, so `{ b: 2, a:
  // 1 }` and `{ a: 1, b: 2 }` both become `{"a":1,"b":2}`.
  const text = JSON.stringify(content, Object.keys(content).sort());
  let hash = 0;
  // `Math.imul` and `| 0` wrap the value to a signed 32-bit integer at each step, so it stays in
  // range however long the text is.
  for (let i = 0; i < text.length; i++) hash = (Math.imul(31, hash) + text.charCodeAt(i)) | 0;
  // The wrapped value can be negative; dropping the sign keeps a minus out of the text.
  return Math.abs(hash).toString(36);
}
