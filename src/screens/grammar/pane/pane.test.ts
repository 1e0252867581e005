import { expect, test } from 'vitest';
import { academyPreviewGrammarTree } from '../../../courses/grammar/previewTree';
import { choiceMark } from '../categoryMark';
import { readGrammarTarget, writeGrammarTarget } from './grammarTarget';
import { paneCourse } from './paneCourse';

const [category] = academyPreviewGrammarTree('kr');

test('chapters are numbered through all units, and the first that is not done comes next', () => {
  const course = paneCourse(category, new Set(['gc_kr_t1-preview-1-c1']));
  expect(course.chapters.map(({ number }) => number)).toEqual([1, 2, 3, 4, 5, 6]);
  expect(course.current?.number).toBe(2);
  expect(paneCourse(category, new Set(course.chapters.map(({ id }) => id))).current?.number).toBe(1);
  const topic = { ...category?.subcategories?.[0], chapters: null };
  for (const subcategories of [undefined, null, [topic]]) {
    const odd = { id: 'a', name: 'A', subcategories } as typeof category;
    expect(paneCourse(odd, new Set()).current).toBeUndefined();
  }
});

test('a stored target that is gone gives way to the first, and comes back when it does', () => {
  writeGrammarTarget('kr', 'b');
  expect(readGrammarTarget('kr', [{ id: 'a' }])).toBe('a');
  expect(readGrammarTarget('kr', [{ id: 'a' }, { id: 'b' }])).toBe('b');
  expect(readGrammarTarget('kr', [])).toBeNull();
});

test.each([
  ['TOPIK I 初级', 'BookOpen', '初'],
  ['从高级回到中级', null, '中'],
  ['TOPIK II 高級', 'BookOpen', '高'],
  ['TOPIK I Beginner', 'BookOpen', 'B'],
  ['JLPT n3', null, 'N3'],
  ['四级语法', '四', '四'],
  ['时态', undefined, '时'],
])('%s is marked', (name, icon, mark) => {
  expect(choiceMark({ name, icon })).toBe(mark);
});
