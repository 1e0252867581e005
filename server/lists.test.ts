import { expect, test } from 'vitest';
import { connect, signUp } from './testing/client';

test.each([
  ['fr', 'cafe', 'café'],
  ['ja', 'okii', '大きい'],
  ['yue', '听日', '聽日'],
  ['ru', 'privet', 'привет'],
])('the %s list finds %s as %s', async (language, query, word) => {
  const { token } = await signUp();
  const request = { query, bookId: `${language}Starter001`, filter: 'all' };
  const { data } = await connect(token, language)('POST', '/api/words/vocabulary/quick-browse', request);
  expect(data.items).toContainEqual(expect.objectContaining({ word }));
});
