import { expect, test } from 'vitest';
import { getStarterCourse, loadStarterCourse } from '../../../courses/starter/course';
import { routeCourse, starterRoute } from './route';

test('whoever has finished the course has left every stage behind, and may begin again', async () => {
  await loadStarterCourse('th');
  const course = getStarterCourse('th', 'zh-CN');
  if (!course) throw new Error('There is no course');
  const fixed = routeCourse(course, 'zh-CN');
  const ids = fixed.lessons.map(({ id }) => id);
  const stagesAfter = (done: string[]) =>
    starterRoute(fixed, { courseDone: new Set(done), grammarDone: new Set() }).stages.map(
      ({ state }) => state,
    );
  expect(stagesAfter(ids.slice(0, 1))).toEqual(['current', 'later', 'later']);
  expect(stagesAfter(ids)).toEqual(['done', 'done', 'done']);
});
