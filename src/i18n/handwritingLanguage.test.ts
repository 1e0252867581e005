import { expect, it } from 'vitest';
import { getHandwritingLanguage } from './handwritingLanguage';

it.each([
  [undefined, 'ko'],
  ['yue', 'zh_TW'],
  ['KO_KR', 'ko'],
  ['kr', 'ko'],
  ['zh_CN', 'zh_CN'],
  ['zh-TW', 'zh_TW'],
  ['ja_JP', 'ja-jp'],
  ['th', 'th'],
])('%s is %s to the recogniser', (code, language) => {
  expect(getHandwritingLanguage(code)).toBe(language);
});
