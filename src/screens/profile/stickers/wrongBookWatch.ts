import { reportSticker } from '../../../core/queries/stickerEvents';
import { storage } from '../../../core/storage/storage';

/** Reports when the last of the missed words is made good. */
export async function observeWrongBookPending(userId: string, pending: number): Promise<boolean> {
  const key = `sticker.review.lastPending.${userId}`;
  const before = Number(storage.getItem(key));
  storage.setItem(key, String(pending));
  return before > 0 && pending === 0 ? reportSticker('review', '') : false;
}
