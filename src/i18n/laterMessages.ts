import academyMessages from './messages/academy.json';
import advMessages from './messages/adv.json';
import examMessages from './messages/exam.json';
import gameMessages from './messages/game.json';
import grammarMessages from './messages/grammar.json';
import krGrammarMessages from './messages/krGrammar.json';
import libraryMessages from './messages/library.json';
import onboardingMessages from './messages/onboarding.json';
import practiceMessages from './messages/practice.json';
import profileMessages from './messages/profile.json';
import radioMessages from './messages/radio.json';
import readingMessages from './messages/reading.json';
import reviewMessages from './messages/review.json';
import scenarioMessages from './messages/scenario.json';
import settingsMessages from './messages/settings.json';
import starterMessages from './messages/starter.json';
import stickerMessages from './messages/sticker.json';
import studyMessages from './messages/study.json';
import szMessages from './messages/sz.json';
import thaiPilotMessages from './messages/thaiPilot.json';

/** The messages of the areas that no first screen shows. */
export const laterMessages = {
  ...academyMessages,
  ...starterMessages,
  ...szMessages,
  ...advMessages,
  ...grammarMessages,
  ...krGrammarMessages,
  ...reviewMessages,
  ...scenarioMessages,
  ...examMessages,
  ...gameMessages,
  ...readingMessages,
  ...radioMessages,
  ...practiceMessages,
  ...profileMessages,
  ...libraryMessages,
  ...stickerMessages,
  ...settingsMessages,
  ...studyMessages,
  ...thaiPilotMessages,
  ...onboardingMessages,
};
