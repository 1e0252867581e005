import { expect, test } from 'vitest';
import { storage } from '../core/storage/storage';
import {
  getOnboardingDailyGoal,
  getOnboardingPurposes,
  normalizeOnboardingLevel,
  preferredStarterTrackID,
} from './learningGoals';

test.each([
  ['35', 35],
  ['0', 20],
  ['-5', 20],
  ['many', 20],
  ['', 20],
])('a stored goal of "%s" reads as %d', (stored, goal) => {
  storage.setItem('onboarding-daily-goal', stored);
  expect(getOnboardingDailyGoal()).toBe(goal);
});

test.each([
  ['[1,"media",null]', ['media']],
  ['{"media":true}', []],
  ['media', []],
])('stored purposes of %s read as %j', (stored, purposes) => {
  storage.setItem('onboarding-purposes', stored);
  expect(getOnboardingPurposes()).toEqual(purposes);
});

test('a learner of English for work gets the track for work, however the language is written', () => {
  expect([' EN', 'ko', 'th'].map((code) => preferredStarterTrackID(['career'], code))).toEqual([
    'kpop',
    'listening',
    undefined,
  ]);
});

test.each([
  [' Advanced', 'high'],
  ['basic', 'kana'],
  ['constructor', 'zero'],
  [null, 'zero'],
])('a stored level of %s reads as %s', (stored, level) => {
  expect(normalizeOnboardingLevel(stored)).toBe(level);
});
