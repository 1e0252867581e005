import { onlineManager } from '@tanstack/react-query';
import type { BringAlong } from '../auth/session/sessionState';
import { broughtWords, sendBroughtWords } from '../core/broughtWords';
import { storage } from '../core/storage/storage';
import { freeWords, NOTE, QUESTION, SIGN_IN } from './freeWords';

function isAnnounced(): boolean {
  const note = storage.getItem(NOTE);
  return note !== null && note !== QUESTION;
}

/** Takes the words of a guest along into an account. */
export const guestWordsAlong: BringAlong = {
  announce() {
    if (!isAnnounced() && freeWords().length > 0) storage.setItem(NOTE, SIGN_IN);
  },
  isAnnounced,
  callOff: () => storage.removeItem(NOTE),

  async bring(userId) {
    if (storage.getItem(NOTE)) {
      // Most starts have nothing to bring, and need not load how.
      const { bringWords } = await import('./bringWords');
      await bringWords(userId);
    }
    await sendBroughtWords();
    // Also over when the server refuses words, or every start would wait for them. Offline they are tried again.
    const isOver = broughtWords.waiting().length === 0 || onlineManager.isOnline();
    if (isOver && storage.getItem(NOTE) === userId) storage.removeItem(NOTE);
  },
};
