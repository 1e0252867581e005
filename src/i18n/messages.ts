import type { UiLocale } from '../core/language';
import type { laterMessages } from './laterMessages';
import auth from './messages/auth.json';
import common from './messages/common-nav-settings.json';
import study from './messages/study.json';
import supplement from './messages/supplement.json';

/**
 * One file an area: the key, then its text in the languages it is written in. Nearly all Traditional Chinese is derived.
 * These are what the sign-in and the study page need, and so what every start loads.
 */
const firstMessages = { ...common, ...auth, ...study, ...supplement };

export type MessageKey = keyof typeof firstMessages | keyof typeof laterMessages;
export type Message = Partial<Record<UiLocale, string>>;

export const messages: Partial<Record<MessageKey, Message>> = { ...firstMessages };

/** Brings the messages of all other areas. Whatever else than the first screens is drawn waits for them. */
export async function fetchMessages(): Promise<void> {
  const { laterMessages } = await import('./laterMessages');
  Object.assign(messages, laterMessages);
}
