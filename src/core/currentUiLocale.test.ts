import { expect, test } from 'vitest';
import { parseUiLocale, preferredUiLocale } from './currentUiLocale';

test.each([
  ['zh-TW', 'zh-TW'],
  ['zh_tw', 'zh-TW'],
  ['zh-Hant', 'zh-TW'],
  ['zh', 'zh-CN'],
  [' EN ', 'en'],
  ['ja', 'en'],
  ['en-US', 'zh-CN'],
  [null, 'zh-CN'],
])('a stored %s means %s', (stored, locale) => {
  expect(parseUiLocale(stored)).toBe(locale);
});

test.each([
  ['zh-Hant-TW', 'zh-TW'],
  ['zh-MO', 'zh-TW'],
  ['zh-Hans-HK', 'zh-CN'],
  ['zh-SG', 'zh-CN'],
  ['ja-JP', 'en'],
  ['en-US', 'en'],
  ['', 'zh-CN'],
])('a device in %s is greeted in %s', (device, locale) => {
  expect(preferredUiLocale(device)).toBe(locale);
});
