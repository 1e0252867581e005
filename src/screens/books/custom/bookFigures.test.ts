import { expect, test } from 'vitest';
import type { CustomBook } from '../../../core/records/customBook';
import { kindOf, masteredPercent, wordCounts } from './bookRules';
import { exportedWords, toggled, USUAL_CHOICES } from './export/exportChoices';
import { chartRows, DISTRIBUTION, learningEstimates, progressPercent, SOURCES } from './statistics/estimates';

const book = (wordCount: number, learnedCount = 0, masteredCount = 0): CustomBook => ({
  id: 'b',
  name: 'b',
  bookType: 'custom',
  wordCount,
  learnedCount,
  masteredCount,
});

test('a book is counted in one way, also while it is empty or its counts disagree', () => {
  expect(wordCounts(book(20, 5, 3))).toEqual({ all: 20, new: 12, learning: 5, mastered: 3 });
  expect(wordCounts(book(4, 3, 3)).new).toBe(0);
  expect([masteredPercent(book(20, 0, 7)), masteredPercent(book(0))]).toEqual([35, 0]);
  expect([progressPercent(book(8, 0, 1)), learningEstimates(book(8, 0, 1)).accuracy]).toEqual([13, '12.5%']);
  expect([progressPercent(book(0)), learningEstimates(book(0)).accuracy]).toEqual([0, '0.0%']);
});

test('shares are whole words, and the longest bar fills its line', () => {
  const [wordClasses] = DISTRIBUTION;
  const rows = wordClasses ? chartRows(wordClasses, 10) : [];
  expect(rows.map(({ figures }) => figures)).toEqual([
    '4 · 40.0%',
    '3 · 30.0%',
    '1 · 15.0%',
    '1 · 10.0%',
    '0 · 5.0%',
  ]);
  expect(rows.map(({ length }) => length)).toEqual([100, 75, 25, 25, 0]);
  expect(chartRows(SOURCES, 0).map(({ length }) => length)).toEqual([0, 0, 0, 0]);
});

test('the columns of a file follow the order in which they were chosen', () => {
  const fields = ['reading', 'status', 'reading'].reduce(toggled, USUAL_CHOICES.fields);
  expect(fields).toEqual(['word', 'translation', 'partOfSpeech', 'status', 'reading']);
  expect(exportedWords(book(20, 5, 3), { ...USUAL_CHOICES, status: 'new' })).toBe(12);
});

test.each([
  ['custom', true, true],
  ['imported', true, true],
  ['favorite', false, true],
  ['reading_auto', false, true],
  ['review', false, false],
  ['a later kind', true, true],
])('a %s book can be deleted: %s, and filled: %s', (bookType, canDelete, canFill) => {
  expect(kindOf({ bookType: bookType as CustomBook['bookType'] })).toMatchObject({ canDelete, canFill });
});
