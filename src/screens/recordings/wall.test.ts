import { afterEach, expect, test, vi } from 'vitest';
import type { RecordingWallWord } from '../../core/records/recording';
import { chromeT } from '../../i18n/uiLocale';
import { clockTime, dayLabel } from './dayLabel';
import { wallRows } from './wallRows';

afterEach(() => void vi.useRealTimers());

test('the words of one day stand on one card, under the day as people say it', () => {
  vi.useFakeTimers({ now: new Date(2027, 0, 2, 0, 10) });
  const times = [
    new Date(2027, 0, 2, 0, 5),
    new Date(2027, 0, 2, 0, 1),
    new Date(2027, 0, 1, 23, 59),
    new Date(2026, 11, 28, 12),
  ].map((date) => date.toISOString());
  const words = times.map((createdAt, i) => ({
    wordId: `${i}`,
    latest: { createdAt },
  })) as RecordingWallWord[];
  const inOneLine = (locale: string) =>
    wallRows(words, (time) => dayLabel(time, chromeT, locale)).map((row) =>
      row.kind === 'day' ? row.label : `${row.isFirst ? '[' : ''}${row.id}${row.isLast ? ']' : ''}`,
    );
  expect(inOneLine('zh-CN')).toEqual(['今天', '[0', '1]', '昨天', '[2]', '12月28日', '[3]']);
  expect(inOneLine('en').at(-2)).toBe('Dec 28');
  expect(clockTime(times[0] ?? '')).toBe('00:05');
});
