import { expect, test } from 'vitest';
import { loadGrammarOutline } from '../grammarPoints';
import { parseGrammarLessonV2 } from './lessonV2';
import {
  getBundledGrammarSample,
  koreanGrammarChapter,
  koreanGrammarTopic,
  koreanGrammarTree,
  shownChapterId,
  visibleGrammarCategories,
} from './library';
import { thaiCatalogEnglish } from './thaiCatalogEnglish';

test('the Korean library numbers the chapters of its first level, and knows them by their points too', async () => {
  expect(koreanGrammarTree()).toEqual([]);
  await loadGrammarOutline('kr');
  expect(koreanGrammarTopic('gs_kr_t110', 'en')?.chapters?.[0]).toMatchObject({
    id: 'ch_kr_11001',
    title: 'Say what you want to do',
    difficulty: 'beginner',
    contentLocale: 'en',
  });
  expect(shownChapterId('kr', 'ch_kr_want-to')).toBe('ch_kr_11001');
  const [byNumber, byPoint] = await Promise.all(
    ['ch_kr_11001', 'ch_kr_want-to'].map((id) => koreanGrammarChapter(id, 'en')),
  );
  expect(byNumber).toEqual(byPoint);
  const lesson = parseGrammarLessonV2(byNumber?.content);
  expect(lesson?.quizzes).toHaveLength(2);
  expect(await getBundledGrammarSample('ch_kr_want-to', 'en')).toMatchObject({
    chapterId: 'ch_kr_11001',
    title: lesson?.title,
  });
  expect(await koreanGrammarChapter('ch_kr_constructor', 'en')).toBeNull();
});

test('of the first Korean level only the speech levels are harder', async () => {
  await loadGrammarOutline('kr');
  const chapters = koreanGrammarTree()[0]?.subcategories?.flatMap((topic) => topic.chapters ?? []) ?? [];
  expect(chapters).toHaveLength(61);
  const harder = chapters.filter(({ difficulty }) => difficulty !== 'beginner').map(({ id }) => id);
  expect(harder).toEqual(['ch_kr_10706']);
  expect(koreanGrammarTopic('gs_kr_t107')?.chapters?.at(-1)?.id).toBe('ch_kr_10706');
});

test('a Thai tree that is told in Chinese gets the English names of the library', async () => {
  await loadGrammarOutline('th');
  const chapters = [
    { id: 'ch_th_word-order', title: '语序', nameJa: '语序' },
    { id: 'other', title: '语序' },
  ];
  expect(thaiCatalogEnglish([{ id: 'gc_th_01', name: '基础句型', subcategories: [{ chapters }] }])).toEqual([
    {
      id: 'gc_th_01',
      name: 'Basic sentences',
      subcategories: [{ chapters: [{ ...chapters[0], title: 'Who, verb, what' }, chapters[1]] }],
    },
  ]);
});

test('the English library shows nothing of the school-leaving exam', () => {
  const given = ['中考语法', 'ZhongKao core', '四级'].map((name, i) => ({
    id: `gc_${i}`,
    name,
    sortOrder: i,
  }));
  expect(visibleGrammarCategories(' EN ', given).map(({ name }) => name)).toEqual(['四级']);
  expect(visibleGrammarCategories('kr', given)).toEqual(given);
  expect(given).toHaveLength(3);
});
