import academy from './messages/academy.json';
import exam from './messages/exam.json';
import library from './messages/library-sticker.json';
import onboarding from './messages/onboarding.json';
import profile from './messages/profile.json';
import radio from './messages/radio.json';
import reading from './messages/reading.json';

/** The messages of the areas that no first screen shows. */
export const laterMessages = {
  ...onboarding,
  ...academy,
  ...exam,
  ...reading,
  ...radio,
  ...profile,
  ...library,
};
