import { beforeAll, expect, test } from 'vitest';
import { chineseContent, loadAllPhrases } from '../../i18n/traditional/chineseContent';
import { explainedParts } from './explainedParts';

beforeAll(loadAllPhrases);

test.each([
  ['kr', '못 가요 读 [몯 까요]，让 读 给。', '못 가요'],
  ['kr', '吃着饭说话，用 면서。', '면서'],
  ['ja', 'なり前后换了主语，把極まりない当成否定。', 'なり 極まりない'],
  ['ja', '乗り換える 的て形是 乗り換えて。', '乗り換える 乗り換えて'],
  ['en', '用 have 说吃饭。', 'have'],
] as const)('in %s, “%s” offers the same words in Traditional Chinese', (language, text, words) => {
  const traditional = text.replace(/[^ぁ-ん]+(?![ぁ-ん])/g, (chinese) => chineseContent(chinese, 'zh-TW'));
  for (const [shown, locale] of [
    [text, 'zh-CN'],
    [traditional, 'zh-TW'],
  ] as const) {
    const { parts, context } = explainedParts(shown, language, locale);
    expect(parts.flatMap((part) => (part.isForeign ? part.text : [])).join(' ')).toBe(words);
    expect(parts.map((part) => part.text).join('')).toBe(shown);
    expect(context).toBe(text);
  }
});

test('a Cantonese word keeps the characters in which it is shown', () => {
  const { context } = explainedParts('普通話說“喝”，粵語說“飲”。', 'yue', 'zh-TW');
  expect(context).toBe('普通话说“喝”，粤语说“飲”。');
});
