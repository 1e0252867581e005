import type { UiLocale } from '../core/language';
import type { laterMessages } from './laterMessages';
import auth from './messages/auth.json';
import common from './messages/common.json';
import handwriting from './messages/handwriting.json';
import language from './messages/language.json';
import lookup from './messages/lookup.json';
import nav from './messages/nav.json';
import recording from './messages/recording.json';
import search from './messages/search.json';
import shell from './messages/shell.json';
import studyPage from './messages/studyPage.json';
import words from './messages/words.json';

/**
 * One file an area, named by the first word of its keys: the key, then its text in the languages it is written in. Nearly all Traditional Chinese is derived.
 * These are what the sign-in and the study page need, and so what every start loads: studyPage.json has those texts of
 * the study area that stand on its first page, study.json all others.
 */
const firstMessages = {
  ...common,
  ...nav,
  ...shell,
  ...language,
  ...auth,
  ...studyPage,
  ...words,
  ...lookup,
  ...handwriting,
  ...recording,
  ...search,
};

export type MessageKey = keyof typeof firstMessages | keyof typeof laterMessages;
export type Message = Partial<Record<UiLocale, string>>;

export const messages: Partial<Record<MessageKey, Message>> = { ...firstMessages };

/** Loads the messages of all other areas. Every screen after the first ones waits for them. */
export async function fetchMessages(): Promise<void> {
  const { laterMessages } = await import('./laterMessages');
  Object.assign(messages, laterMessages);
}
