import { expect, test, vi } from 'vitest';
import { activateAppVariant, getAppConfig } from './edition';
import { getLanguageName, matchesLearningLanguage } from './learningLanguage';

test('a process teaches one language from its start to its end', async () => {
  expect(activateAppVariant('korean')).toBe(getAppConfig());
  expect(() => activateAppVariant('japanese')).toThrow('App variant is already initialized as korean');
  expect(getAppConfig()).toMatchObject({ variant: 'korean', nativeComponentName: 'NorvaKorean' });
  vi.resetModules();
  const { getAppConfig: readTooEarly } = await import('./edition');
  expect(readTooEarly).toThrow('App variant must be initialized before rendering');
});

test('Korean goes by two codes, and no other language does', async () => {
  const codes = [' KO ', 'kr', '  ', undefined, 'ja', 'jp'];
  expect(codes.filter(matchesLearningLanguage)).toEqual([' KO ', 'kr', '  ', undefined]);
  vi.resetModules();
  (await import('./edition')).activateAppVariant('japanese');
  const japanese = await import('./learningLanguage');
  expect(codes.filter(japanese.matchesLearningLanguage)).toEqual(['  ', undefined, 'ja']);
  expect(['kr', 'ko'].map(getLanguageName)).toEqual(['韩语', 'KO']);
});
