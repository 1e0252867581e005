import { expect, test } from 'vitest';
import { extractKanji, quotesWordsOf } from './scripts';

test('only the Chinese characters of a text are taken', () => {
  expect(extractKanji('食べ物 abc')).toEqual(['食', '物']);
});

test.each([
  ['ja', '“どうぞ”是什么意思？', true],
  ['ja', '【】里的词怎么读？', false],
  ['kr', 'Choose what fits.', false],
  ['en', 'Which title fits the text best?', true],
  ['yue', '这个词是什么意思？', false],
])('in a course of %s the prompt %s has words to look up: %s', (language, prompt, has) => {
  expect(quotesWordsOf(language, prompt)).toBe(has);
});
