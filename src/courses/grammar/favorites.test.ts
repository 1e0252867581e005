import { expect, test } from 'vitest';
import { storage } from '../../core/storage/storage';
import { isGrammarFavorite, readGrammarFavorites, toggleGrammarFavorite } from './favorites';

const ids = () => readGrammarFavorites('kr').map(({ id }) => id);

test('bookmarks are listed newest first, and one that is taken away twice is gone', () => {
  toggleGrammarFavorite('kr', { id: 'b', title: 'B', bookmarkedAt: '2026-02-01T00:00:00.000Z' }, true);
  toggleGrammarFavorite('KR', { id: 'a', title: 'A', bookmarkedAt: '2026-01-01T00:00:00.000Z' }, true);
  toggleGrammarFavorite('kr', { id: 'c', title: 'C' });
  expect(ids()).toEqual(['c', 'b', 'a']);
  for (const _tab of [1, 2])
    expect(toggleGrammarFavorite('kr', { id: 'b', title: 'other' }, false)).toHaveLength(2);
  expect(isGrammarFavorite('kr', 'b')).toBe(false);
  expect(isGrammarFavorite('ja', 'a')).toBe(false);
});

test.each(['no JSON', '{}', '[{"id": "a"}]', '[null]'])('%s reads as no bookmarks', (text) => {
  storage.setItem('academy:grammar-favorites:kr', text);
  expect(ids()).toEqual([]);
});
