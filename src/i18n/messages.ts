import type { UiLocale } from '../core/language';
import type { laterMessages } from './laterMessages';
import authMessages from './messages/auth.json';
import commonMessages from './messages/common.json';
import handwritingMessages from './messages/handwriting.json';
import languageMessages from './messages/language.json';
import lookupMessages from './messages/lookup.json';
import navMessages from './messages/nav.json';
import recordingMessages from './messages/recording.json';
import searchMessages from './messages/search.json';
import shellMessages from './messages/shell.json';
import studyPageMessages from './messages/studyPage.json';
import wordsMessages from './messages/words.json';

/**
 * One file an area, named by the first word of its keys: the key, then its text in the languages it is written in. Nearly all Traditional Chinese is derived.
 * These are what the sign-in and the study page need, and so what every start loads: studyPage.json has those texts of
 * the study area that stand on its first page, study.json all others.
 */
const firstMessages = {
  ...commonMessages,
  ...navMessages,
  ...shellMessages,
  ...languageMessages,
  ...authMessages,
  ...studyPageMessages,
  ...wordsMessages,
  ...lookupMessages,
  ...handwritingMessages,
  ...recordingMessages,
  ...searchMessages,
};

export type MessageKey = keyof typeof firstMessages | keyof typeof laterMessages;
export type Message = Partial<Record<UiLocale, string>>;

export const messages: Partial<Record<MessageKey, Message>> = { ...firstMessages };

/** Loads the messages of all other areas. Every screen after the first ones waits for them. */
export async function fetchMessages(): Promise<void> {
  const { laterMessages } = await import('./laterMessages');
  Object.assign(messages, laterMessages);
}
