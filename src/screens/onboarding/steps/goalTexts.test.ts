import { expect, test } from 'vitest';
import { purposeSubtitleKey, purposeTitleKey } from './goalTexts';

test.each([
  [' TOPIK ', 'ko', 'onboarding.purpose.exam.kr'],
  ['media', 'yue', 'onboarding.purpose.listen.yue'],
  ['gardening', 'en', 'onboarding.purpose.career.en'],
  ['constructor', 'vi', 'onboarding.purpose.career.generic'],
])('the purpose "%s" is called %s %s', (purpose, language, key) => {
  expect(purposeTitleKey(purpose, language)).toBe(key);
  expect(purposeSubtitleKey(purpose, 'de')).toMatch(/\.sub\.generic$/);
});
