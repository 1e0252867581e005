import { unwrapData } from '../../core/api/apiClient';
import { dailySessionApi } from '../../core/endpoints/dailySessionApi';
import { vocabularyApi } from '../../core/endpoints/vocabularyApi';
import type { PlanWord } from '../../core/records/word';
import { chromeT } from '../../i18n/uiLocale';
import { asInBook } from '../forms/asInBook';

/** The next new words beyond the plan day; empty only when the book has no more. */
export async function fetchNextStudyBatch(
  userId: string,
  bookId: string,
  count: number,
): Promise<PlanWord[]> {
  const batch = unwrapData(await vocabularyApi.getNextBatchWords(userId, bookId, count));
  const ids = (batch.words ?? []).map((word) => word.wordId);
  if (ids.length === 0) return [];
  const learningTypes = Object.fromEntries(ids.map((id) => [id, 'new' as const]));
  const { words = [] } = unwrapData(await dailySessionApi.getWordsByIds(ids, learningTypes));
  // The book has more words, but they did not arrive: the learner must not read that it is finished.
  if (words.length === 0) throw new Error(chromeT('common.loadFailed'));
  return asInBook(words);
}
