import type { UiLocale } from '../core/language';
import academy from './messages/academy.json';
import auth from './messages/auth.json';
import common from './messages/common-nav-settings.json';
import exam from './messages/exam.json';
import library from './messages/library-sticker.json';
import onboarding from './messages/onboarding.json';
import profile from './messages/profile.json';
import radio from './messages/radio.json';
import reading from './messages/reading.json';
import study from './messages/study.json';
import supplement from './messages/supplement.json';

/** One file an area: the key, then its text in the languages it is written in. Nearly all Traditional Chinese is derived. */
const areas = {
  ...common,
  ...auth,
  ...onboarding,
  ...study,
  ...academy,
  ...exam,
  ...reading,
  ...radio,
  ...profile,
  ...library,
  ...supplement,
};

export type MessageKey = keyof typeof areas;
export type Message = Partial<Record<UiLocale, string>>;

export const messages: Record<MessageKey, Message> = areas;
