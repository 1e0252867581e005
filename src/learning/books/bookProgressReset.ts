import { storage } from '../../core/storage/storage';

type Listener = (bookId: string) => void;
const listeners = new Set<Listener>();

/** Where the run of a book's plan day is kept. */
export const studySessionStorageKey = (userId: string, bookId: string, studyDay: string): string =>
  `study-session-v2:${userId}:${bookId}::${studyDay}`;

/** To be called once the server has reset a book: today's run of it no longer counts. */
export function markBookProgressReset(userId: string, bookId: string, studyDay: string): void {
  storage.removeItem(studySessionStorageKey(userId, bookId, studyDay));
  for (const listener of [...listeners]) listener(bookId);
}

export function subscribeBookProgressReset(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
