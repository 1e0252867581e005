import { beforeAll, expect, test } from 'vitest';
import { buildCanonicalStarterCourse, getStarterCourse, loadStarterCourse } from './course';
import { completedCourseUnitKeys, deriveCourseUnits } from './courseUnits';
import { courseNeedsTrackChoice, courseTrackConfig, resolveCourseTrack } from './goals';
import { targetReading, targetText } from './skinLines';
import { lessonProgressKey, parseLessonProgressKey } from './tracks';

beforeAll(async () => {
  await Promise.all(['kr', 'en', 'ja'].map(loadStarterCourse));
});

const courseOf = (language: string) => {
  const course = getStarterCourse(language);
  if (!course) throw new Error(`There is no course of ${language}`);
  return course;
};

test.each([
  ['kr', 'travel', 'core', '韩语核心入门'],
  ['en', undefined, 'listening', '听懂英语'],
  ['en', 'kpop', 'kpop', '职场英语'],
  ['ja', 'core', 'listening', '听懂日语'],
] as const)('who learns %s for %s is led along %s, called %s', (language, wanted, track, name) => {
  const course = courseOf(language);
  expect(resolveCourseTrack(course, wanted)).toBe(track);
  expect(courseTrackConfig(course, track, 'zh-CN').displayName).toBe(name);
  expect(courseNeedsTrackChoice(course)).toBe(language !== 'kr');
});

test('a language without lessons has no course', () => {
  expect(buildCanonicalStarterCourse('kr', { outline: [], lessons: {}, files: {} }, 'zh-CN')).toBeNull();
});

test.each([
  [lessonProgressKey('shared', 'kr_s2_l22'), { track: 'shared', lessonId: 'kr_s2_l22' }],
  ['core:lesson:a:b', { track: 'core', lessonId: 'a:b' }],
  [':lesson:a', null],
  ['letter:x:lesson:a', null],
  ['core:lesson:', null],
])('the key %s is taken apart to %j', (key, parts) => {
  expect(parseLessonProgressKey(key)).toEqual(parts);
});

test.each([
  [{ target: ' ', ko: ' 네 ', roman: 'ne' }, '네', 'ne'],
  [{ target: 'ok', reading: 'ok' }, 'ok', undefined],
  [{ ko: '네', reading: '  ', roman: 'ne' }, '네', 'ne'],
  [{}, '', undefined],
])('the line %j reads %s, %s', (line, text, reading) => {
  expect([targetText(line), targetReading(line)]).toEqual([text, reading]);
});

test('a unit is complete with its last lesson', () => {
  const course = courseOf('kr');
  const [first] = deriveCourseUnits(course);
  const ids = first?.lessons.map(({ id }) => id) ?? [];
  expect(completedCourseUnitKeys(course, new Set(ids.slice(1)))).toEqual(new Set());
  expect(completedCourseUnitKeys(course, new Set(ids))).toEqual(new Set([first?.key]));
});

test('lessons without a unit are units of their own', () => {
  const course = courseOf('kr');
  const lessons = course.lessons.slice(0, 2).map((lesson) => ({ ...lesson, stage: 2, unit: undefined }));
  expect(deriveCourseUnits({ ...course, lessons }).map(({ key }) => key)).toEqual(['2:2-1', '2:2-2']);
});
