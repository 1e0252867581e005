import { onlineManager } from '@tanstack/react-query';
import { type ApiEnvelope, isOutage } from '../../core/records/envelope';
import type { MessageKey } from '../../i18n/messages';

const PAUSE_MS = 8000;

/** Whether nobody has read the ink. A refusal is an answer: the same ink would be refused again. */
export const isUnanswered = (reply: ApiEnvelope | null | undefined): boolean => !reply || isOutage(reply);

/** What to tell a learner whose ink nobody has read. Where it is not read again by itself, the text says to try again. */
export const unansweredNote = (online: MessageKey = 'handwriting.unread'): MessageKey =>
  onlineManager.isOnline() ? online : 'handwriting.offline';

/**
 * Calls once when another try may be answered: as soon as the connection is back, or after a pause, because there may be
 * one that carries nothing. The returned function gives up.
 */
export function atNextChance(tryAgain: () => void): () => void {
  const giveUp = () => {
    clearTimeout(timer);
    forget();
  };
  const act = () => {
    giveUp();
    tryAgain();
  };
  const timer = setTimeout(act, PAUSE_MS);
  const forget = onlineManager.subscribe((isOnline) => {
    if (isOnline) act();
  });
  return giveUp;
}
