import academy from './messages/academy.json';
import adv from './messages/adv.json';
import exam from './messages/exam.json';
import game from './messages/game.json';
import grammar from './messages/grammar.json';
import krGrammar from './messages/krGrammar.json';
import library from './messages/library.json';
import onboarding from './messages/onboarding.json';
import practice from './messages/practice.json';
import profile from './messages/profile.json';
import radio from './messages/radio.json';
import reading from './messages/reading.json';
import review from './messages/review.json';
import scenario from './messages/scenario.json';
import settings from './messages/settings.json';
import starter from './messages/starter.json';
import sticker from './messages/sticker.json';
import study from './messages/study.json';
import sz from './messages/sz.json';
import thaiPilot from './messages/thaiPilot.json';

/** The messages of the areas that no first screen shows. */
export const laterMessages = {
  ...academy,
  ...starter,
  ...sz,
  ...adv,
  ...grammar,
  ...krGrammar,
  ...review,
  ...scenario,
  ...exam,
  ...game,
  ...reading,
  ...radio,
  ...practice,
  ...profile,
  ...library,
  ...sticker,
  ...settings,
  ...study,
  ...thaiPilot,
  ...onboarding,
};
