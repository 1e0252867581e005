import { expect, test } from 'vitest';
import { findExamTargetByScope, getExamTargetGroupsForLanguage, isSameExamScope } from './examTargetLookups';
import { getExamTargetsForLanguage, getUpcomingExamDate, isCalendarDay } from './examTargets';

test('the JLPT is on the first Sundays of July and December, the day itself included', () => {
  const days = ['2025-07-06', '2027-07-05', '2027-12-06'].map((today) => getUpcomingExamDate('jlpt', today));
  expect(days).toEqual(['2025-07-06', '2027-12-05', '2028-07-02']);
  expect(getUpcomingExamDate('topik', '2027-07-05')).toBeNull();
});

test('only days that the calendar has are exam dates', () => {
  const texts = ['2028-02-29', '2027-02-29', '2027-13-01', '2027-7-4', ''];
  expect(texts.map(isCalendarDay)).toEqual([true, false, false, false, false]);
});

test('targets are found by their exam, whatever code a server has for the language', () => {
  const topik = findExamTargetByScope('topik', 'topik1');
  expect(topik && isSameExamScope(topik, { ...topik, languageCode: 'KO' })).toBe(true);
  expect(getExamTargetsForLanguage(' KO ').map(({ languageLabel }) => languageLabel)).toEqual([
    '韩语',
    '韩语',
  ]);
  const english = getExamTargetGroupsForLanguage('en').map(({ options }) => options.length);
  expect(english).toEqual([1, 2, 1, 2, 1, 1]);
});
