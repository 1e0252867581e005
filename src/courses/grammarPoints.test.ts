import { expect, test, vi } from 'vitest';
import { grammar } from '../data/outlines/grammar';
import {
  getKoreanGrammarBlocks,
  getKoreanGrammarLesson,
  getKoreanGrammarLessonForPoint,
  KOREAN_GRAMMAR_BLOCK_COUNT,
  KOREAN_GRAMMAR_LESSON_COUNT,
} from './grammar/koreanRoute';
import { standbyCourse } from './grammar/standby';
import {
  getStarterGrammarCourse,
  loadGrammarOutline,
  loadGrammarPoints,
  loadStarterGrammar,
  pointsOfUnit,
} from './grammarPoints';

test('the lessons are there once the outline was fetched, although somebody asked before', async () => {
  expect(getKoreanGrammarBlocks()).toEqual([]);
  expect(getStarterGrammarCourse('ko')).toBeNull();
  await loadGrammarOutline('kr');
  expect(getKoreanGrammarLesson('kr_g_want-to', 'en')).toMatchObject({
    id: 'kr_g_want-to',
    title: 'Say what you want to do',
    stage: 2,
    sourceChapterId: 'ch_kr_want-to',
  });
  // The route of the starter course needs them all.
  const blocks = getKoreanGrammarBlocks();
  const lessons = blocks.flatMap(({ pointIDs }) => pointIDs.map((id) => getKoreanGrammarLessonForPoint(id)));
  expect([blocks.length, lessons.filter(Boolean).length]).toEqual([
    KOREAN_GRAMMAR_BLOCK_COUNT,
    KOREAN_GRAMMAR_LESSON_COUNT,
  ]);
  expect(lessons.filter((lesson) => lesson?.stage === 1)).toHaveLength(29);
});

test.each(['constructor', 'kr_g_constructor', 'want-to', 'kr_g_', ''])('"%s" names no lesson', async (id) => {
  await loadGrammarOutline('kr');
  expect(getKoreanGrammarLesson(id)).toBeNull();
});

test('a course names its points at once, and holds their texts after they were fetched', async () => {
  await loadGrammarOutline('kr');
  const wantTo = () => {
    const course = getStarterGrammarCourse('kr', 'en');
    return course && pointsOfUnit(course, 'patterns').find(({ id }) => id === 'want-to');
  };
  expect(wantTo()).toMatchObject({ name: '고 싶다', category: 'Wishes' });
  expect(wantTo()?.examples).toBeUndefined();
  await loadGrammarPoints('KO', ['want-to', 'constructor'], 'en');
  expect(wantTo()?.examples?.[0]).toMatchObject({
    text: '물을 마시고 싶어요.',
    reading: 'mureul masigo sipeoyo',
    cn: 'I want to drink water.',
  });
  expect(wantTo()?.inlineLookups).toContainEqual(
    expect.objectContaining({
      sourceToken: '물을',
      meaning: 'water',
      contextSentence: '물을 마시고 싶어요.',
    }),
  );
  // Answers are explained word by word too, the wrong ones included.
  expect(wantTo()?.inlineLookups).toContainEqual(
    expect.objectContaining({
      sourceToken: '배워고',
      detail: 'no such form: say 배우고',
      contextSentence: '배워고 싶어요',
    }),
  );
});

test('a point that could not be fetched does not keep the others from the course', async () => {
  await loadGrammarOutline('th');
  const examples = (pointId: string) =>
    getStarterGrammarCourse('th')?.points.find(({ id }) => id === pointId)?.examples?.length;
  expect(examples('negation-mai')).toBeUndefined();
  const { lessons } = await grammar.th();
  vi.spyOn(lessons, 'word-order').mockRejectedValueOnce(new Error('offline'));
  await expect(loadGrammarPoints('th', ['negation-mai', 'word-order'], 'zh-CN')).rejects.toThrow('offline');
  await vi.waitFor(() => expect(examples('negation-mai')).toBe(3));
  await loadGrammarPoints('th', ['word-order'], 'zh-CN');
  expect(examples('word-order')).toBe(3);
});

test('a built-in course without points gives way to its stand-by, which nobody loads before', async () => {
  await loadStarterGrammar('ja');
  expect(standbyCourse('ja', 'zh-CN')).toBeNull();
  vi.spyOn(grammar, 'en').mockResolvedValue({ outline: [], lessons: {}, files: {} });
  await loadStarterGrammar('EN');
  const { EN_COURSE } = await import('./grammar/standbyCourses');
  expect(getStarterGrammarCourse('EN')).toBe(EN_COURSE);
  await loadStarterGrammar('fr');
  expect(getStarterGrammarCourse('fr')).toBeNull();
});
