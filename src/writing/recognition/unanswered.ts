import { onlineManager } from '@tanstack/react-query';
import { type ApiEnvelope, isOutage } from '../../core/records/envelope';
import type { MessageKey } from '../../i18n/messages';

/** Whether nobody has read the ink. A refusal is an answer: the same ink would be refused again. */
export const isUnanswered = (reply: ApiEnvelope | null | undefined): boolean => !reply || isOutage(reply);

/** What to tell a learner whose ink nobody has read. Where it is not read again by itself, the text says to try again. */
export const unansweredNote = (online: MessageKey = 'handwriting.unread'): MessageKey =>
  onlineManager.isOnline() ? online : 'handwriting.offline';
