import { unwrap } from '../../core/api/apiClient';
import { customBooksApi } from '../../core/endpoints/customBooksApi';
import type { FavoriteStatus } from '../../core/records/customBook';

const WORDS_A_REQUEST = 200;

/** The custom books that hold each word; a word without an entry has to be asked for by itself. */
export async function fetchFavoriteStatuses(
  userId: string,
  wordIds: string[],
  signal?: AbortSignal,
): Promise<Record<string, FavoriteStatus>> {
  const ids = [...new Set(wordIds)].filter(Boolean);
  const statuses: Record<string, FavoriteStatus> = {};
  for (let start = 0; start < ids.length; start += WORDS_A_REQUEST) {
    const chunk = ids.slice(start, start + WORDS_A_REQUEST);
    const reply = unwrap(await customBooksApi.checkCollectedBatch(userId, chunk, signal));
    if (signal?.aborted) throw new Error('No longer wanted');
    if (!reply.items) {
      // An older server answers for one word.
      statuses[chunk[0] as string] = { books: reply.books ?? [] };
      break;
    }
    Object.assign(statuses, reply.items);
  }
  return statuses;
}
