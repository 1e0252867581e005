import { storage } from '../../core/storage/storage';

const keyOf = (userId: string) => `home-coach-marks-pending:${userId}`;

/** Whether the short tour of the home is still to be shown to this learner. */
export const HomeCoachMarks = {
  markPending(userId?: string | null): void {
    if (userId) storage.setItem(keyOf(userId), '1');
  },
  isPending: (userId?: string | null): boolean =>
    Boolean(userId) && storage.getItem(keyOf(userId ?? '')) === '1',
  markSeen(userId?: string | null): void {
    if (userId) storage.removeItem(keyOf(userId));
  },
};
