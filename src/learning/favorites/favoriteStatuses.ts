import { unwrapData } from '../../core/api/apiClient';
import { chunks, WORDS_A_REQUEST } from '../../core/api/wordBatches';
import { customBooksApi } from '../../core/endpoints/customBooksApi';
import type { CollectedStatus } from '../../core/records/customBook';

/** The custom books that hold each word. A word without an entry has to be asked for separately. */
export async function fetchFavoriteStatuses(
  userId: string,
  wordIds: string[],
  signal?: AbortSignal,
): Promise<Record<string, CollectedStatus>> {
  const ids = [...new Set(wordIds)].filter(Boolean);
  const statuses: Record<string, CollectedStatus> = {};
  for (const chunk of chunks(ids, WORDS_A_REQUEST)) {
    const reply = unwrapData(await customBooksApi.checkCollectedBatch(userId, chunk, signal));
    if (signal?.aborted) throw new Error('No longer wanted');
    if (!reply.items) {
      // An older server answers for one word.
      const { books = [], collected = books.length > 0 } = reply;
      statuses[chunk[0] as string] = { collected, books };
      break;
    }
    Object.assign(statuses, reply.items);
  }
  return statuses;
}
