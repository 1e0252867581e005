export interface NotebookEntry {
  id: string;
  contentType: string;
  /** What was kept; its text stands in one of several members, by type. */
  content?: Record<string, unknown>;
  wordId?: string;
  wordInfo?: { word?: string; reading?: string; translation?: string };
  userNote?: string;
  createdAt?: string;
  updatedAt?: string;
}
