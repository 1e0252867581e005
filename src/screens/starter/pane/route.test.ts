import { expect, test } from 'vitest';
import type { LanguageCode } from '../../../core/language';
import { getStarterCourse, loadStarterCourse } from '../../../courses/starter/course';
import { routeCourse, starterRoute } from './route';

async function routeOf(language: LanguageCode) {
  await loadStarterCourse(language);
  const course = getStarterCourse(language, 'zh-CN');
  if (!course) throw new Error('There is no course');
  const fixed = routeCourse(course, 'zh-CN');
  const after = (done: string[]) =>
    starterRoute(fixed, { courseDone: new Set(done), grammarDone: new Set() });
  return { ...fixed, after };
}

test('where the level is not known, the finished lessons tell where to go on', async () => {
  const { units, after } = await routeOf('ja');
  const [first, second, third] = units[4]?.lessons.map(({ id }) => id) ?? [];
  expect(after([first ?? '', second ?? '']).current?.id).toBe(third);
});

test('whoever has finished the course has left every stage behind, and may begin again', async () => {
  const { lessons, after } = await routeOf('th');
  const ids = lessons.map(({ id }) => id);
  const stagesAfter = (done: string[]) => after(done).stages.map(({ state }) => state);
  expect(stagesAfter(ids.slice(0, 1))).toEqual(['current', 'later', 'later']);
  expect(stagesAfter(ids)).toEqual(['done', 'done', 'done']);
});
