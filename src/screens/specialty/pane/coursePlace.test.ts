import { expect, test } from 'vitest';
import { coursePlace } from './coursePlace';

const lessons = Array.from({ length: 12 }, (_, i) => ({ id: `x${i + 1}` }));

test.each([
  [[], { current: 'x1', latest: 'x1', training: 'x10', isFinished: false }],
  [['x1', 'x2', 'x3', 'x5'], { current: 'x4', latest: 'x5', training: 'x10', isFinished: false }],
  [lessons.map(({ id }) => id), { current: 'x1', latest: 'x12', training: 'x10', isFinished: true }],
])('after %j', (done, place) => {
  expect(coursePlace(lessons, new Set(done), false)).toMatchObject(place);
});

test('a short sound course trains the ear in the current lesson', () => {
  expect(coursePlace(lessons, new Set(['x1']), true).training).toBe('x2');
});
