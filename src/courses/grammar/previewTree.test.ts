import { expect, test } from 'vitest';
import { academyPreviewGrammarCategories, academyPreviewGrammarTree } from './previewTree';

test('the preview of a language has three levels, each with three topics of two chapters', () => {
  const tree = academyPreviewGrammarTree(' ZH-YUE ');
  const topics = tree.flatMap(({ subcategories = [] }) => subcategories);
  const chapters = topics.flatMap((topic) => topic.chapters ?? []);
  expect([tree.length, topics.length, chapters.length]).toEqual([3, 9, 18]);
  expect(chapters[0]?.id).toBe('gc_yue_01-preview-1-c1');
  expect(chapters[1]?.title).toBe('係和唔 · 练习');
});

test.each([
  [' KO ', 'gc_kr_t1'],
  ['cantonese', 'gc_yue_01'],
  ['fr', 'gc_en_gaokao'],
  ['', 'gc_en_gaokao'],
])('the preview of “%s” begins with %s', (language, id) => {
  expect(academyPreviewGrammarCategories(language)[0]?.id).toBe(id);
});
