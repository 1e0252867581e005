import { beforeAll, expect, test } from 'vitest';
import { localizeKoreanDetail } from './contentTrees';
import { addCourseContent } from './courseTexts';

beforeAll(() => addCourseContent([{ zh: '学生', en: 'student' }]));

const word = {
  word: '学生',
  meaning: '学生',
  usageScenarios: ['学生', '학생'],
  classes: [{ note: '学生', isUserContent: true }],
  inlineLookups: [{ term: '学生', meaning: '学生' }],
};

test('only the fields that speak to the learner are localised, and not what learners wrote', () => {
  expect(localizeKoreanDetail(word, 'en', 'kr')).toEqual({
    word: '学生',
    meaning: 'student',
    usageScenarios: ['student', '학생'],
    classes: [{ note: '学生', isUserContent: true }],
    inlineLookups: [{ term: '学生', meaning: 'student' }],
  });
  expect(localizeKoreanDetail(word, 'zh-CN', 'kr')).toBe(word);
  const own = { ...word, isUserContent: true };
  expect(localizeKoreanDetail(own, 'en', 'kr')).toBe(own);
});

test('of a record in the interface language only the lookups may still need it', () => {
  const english = { ...word, contentLocale: 'en' };
  expect(localizeKoreanDetail(english, 'en', 'kr')).toEqual({
    ...english,
    inlineLookups: [{ term: '学生', meaning: 'student' }],
  });
});
