import { expect, test } from 'vitest';
import { fakeServer, refusal } from '../../core/endpoints/fakeServer';
import type { ActiveBook } from '../../core/records/book';
import { fetchActiveBookWithFallback, getActiveBookDisplayName, getActiveLearningBookId } from './activeBook';

/** What the two reads answer: data, or an error to throw. */
function serve(stored: unknown, legacy: unknown): void {
  fakeServer(({ path }) => {
    const answer = path.endsWith('/active-book/get') ? stored : legacy;
    if (answer instanceof Error) throw answer;
    return answer;
  });
}

const read = () => fetchActiveBookWithFallback('7', 'kr');

test.each<[string, unknown, unknown, string | null]>([
  ['the stored book', { bookId: 'a' }, refusal(500), 'a'],
  ['the older book where none is stored', { bookId: '' }, { id: 'old' }, 'old'],
  [
    'the older book after a request that could not be sent',
    new Error('no token'),
    { courseId: 'old' },
    'old',
  ],
  ['no book', null, refusal(404), null],
  ['no book where the older record is empty', null, { total: 3 }, null],
])('answers with %s', async (_, stored, legacy, bookId) => {
  serve(stored, legacy);
  expect((await read())?.bookId ?? null).toBe(bookId);
});

test.each([498, 429, 500, 503])('an outage (%i) is not taken for "no book"', async (code) => {
  serve(refusal(code), null);
  await expect(read()).rejects.toThrow(`code ${code}`);
  serve(null, refusal(code));
  await expect(read()).rejects.toThrow(`code ${code}`);
});

test('a catalogue book is known by its course, any other by itself', () => {
  const book = (bookType: string, courseId: string, name = '') =>
    ({ bookId: 'b', bookType, bookInfo: { courseId, name } }) as ActiveBook;
  expect(getActiveLearningBookId(book('system', 'course'))).toBe('course');
  expect(getActiveLearningBookId(book('system', ''))).toBe('b');
  expect(getActiveLearningBookId(book('custom', 'course'))).toBe('b');
  expect(getActiveLearningBookId(null)).toBeUndefined();
  expect(getActiveBookDisplayName(book('custom', ''))).toBe('b');
  expect(getActiveBookDisplayName(book('custom', '', '初级'))).toBe('初级');
});
