/*
 * Checks for two editions that the meaning of the pull word comes out in Traditional Chinese.
 */
import { expect, test, vi } from 'vitest';

test.each([
  ['cantonese', '喜歡'],
  ['german', '愛'],
] as const)('the %s introduction says %s to readers of Traditional Chinese', async (variant, meaning) => {
  // Modules keep their state between cases, so each case loads them afresh and sets its edition
  // before it asks for the sample.
  vi.resetModules();
  (await import('../../../core/edition')).activateAppVariant(variant);
  await (await import('../../../i18n/traditional/chineseContent')).loadTraditional();
  const { tourSample } = await import('./tourSample');
  expect(tourSample('zh-TW').pullMeaning).toBe(meaning);
});
