import { expect, test } from 'vitest';
import { lessonNumber, lessonTitle } from './lesson';

test.each([
  [{ kind: 'lesson', code: 'L07' }, '7'],
  [{ kind: 'lesson', code: '3b' }, '3b'],
  [{ kind: 'lesson', code: ' ', order: 3 }, '3'],
  [{ kind: 'theme', code: 'L07' }, undefined],
])('the number of %j is %s', (chapter, number) => {
  expect(lessonNumber(chapter)).toBe(number);
});

test.each([
  ['第 3 课 인사（问候）', 'zh-CN', '问候'],
  ['第 3 课 인사（问候）', 'en', '인사（问候）'],
  ['第3课', 'zh-CN', '第3课'],
  ['', 'zh-CN', undefined],
] as const)('the title %s in %s is %s', (title, locale, shown) => {
  expect(lessonTitle({ title }, locale)).toBe(shown);
});
