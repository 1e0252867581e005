import { expect, test } from 'vitest';
import { formatStudyDuration } from './formatStudyDuration';

test.each([
  [0, '0s'],
  [59, '59s'],
  [60, '1m'],
  [3599, '59m'],
  [3600, '1.0h'],
  [5400, '1.5h'],
  [35_999, '10.0h'],
  [36_000, '10h'],
])('%i seconds of study show as %s', (seconds, text) => {
  expect(formatStudyDuration(seconds)).toBe(text);
});
