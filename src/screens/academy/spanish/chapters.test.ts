/*
 * Pins down how a section is cut into chapters and which lesson comes next or is reviewed.
 */
import { expect, test } from 'vitest';
import { chaptersOf, placeIn } from './chapters';

const lessons = (level: string, count: number) =>
  Array.from({ length: count }, (_, i) => ({ id: `${level}-${i + 1}`, level, done: false }));

test('chapters begin with the easiest level and hold six lessons at most', () => {
  // Thirteen lessons need ceil(13 / 6) = 3 chapters. The empty level sorts first and takes its
  // position, 1, as its title.
  const chapters = chaptersOf([...lessons('A2', 2), ...lessons('A1', 13), ...lessons('', 1)]);
  expect(chapters.map(({ title, lessons: own }) => [title, own.length])).toEqual([
    ['1', 1],
    ['A1 · 1', 6],
    ['A1 · 2', 6],
    ['A1 · 3', 1],
    ['A2', 2],
  ]);
});

test('the next lesson is the first open one, also before finished ones; then it is the first again', () => {
  const course = lessons('A1', 3);
  // Each list holds the indexes of finished lessons: [0, 2] leaves index 1 open, so A1-2 is next
  // and A1-3 is reviewed.
  const places = [[], [0, 2], [0, 1, 2]].map((done) =>
    placeIn(course.map((lesson, i) => ({ ...lesson, done: done.includes(i) }))),
  );
  expect(places.map(({ next, review }) => [next?.id, review?.id])).toEqual([
    ['A1-1', 'A1-1'],
    ['A1-2', 'A1-3'],
    ['A1-1', 'A1-3'],
  ]);
});
