import { expect, it } from 'vitest';
import { activateAppVariant } from '../core/edition';
import { getHandwritingLanguage } from './handwritingLanguage';

activateAppVariant('cantonese');

it.each([
  [undefined, 'zh_TW'],
  ['KO_KR', 'ko'],
  ['kr', 'ko'],
  ['zh_CN', 'zh_CN'],
  ['ja_JP', 'ja-jp'],
  ['th', 'th'],
])('%s is %s to the recogniser', (code, language) => {
  expect(getHandwritingLanguage(code)).toBe(language);
});
