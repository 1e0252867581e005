import { expect, test } from 'vitest';
import type { DailyStat } from '../../../core/records/progress';
import { mergeReport } from './mergeReport';
import { reportBars, selectedBar } from './reportBars';

const today = '2026-03-30';
const t = (key: string) => key;
const day = (date: string, totalWords: number): DailyStat => ({
  date,
  totalWords,
  masteredCount: 0,
  sessionDuration: 0,
  masteryRate: 0,
});

test('without words in the summary, bars and rows come from the history', () => {
  const records = [
    { date: '2026-03-20', count: 9 },
    { date: '2026-03-23', count: 4 },
    { date: '2026-03-30', count: 6 },
  ];
  const report = mergeReport({
    summary: { totalReports: 0, dailyStats: [day(today, 0)] },
    reports: [],
    hub: {
      learningHistory: { records },
      learningStats: { totalLearned: 20, totalMastered: 5, reviewWordsDue: 0 },
    },
    period: 'week',
    today,
    language: 'kr',
    bookName: 'learned',
  });
  expect(report.hasContent).toBe(true);
  expect(report.reports.map(({ reportDate, totalWords }) => [reportDate, totalWords])).toEqual([
    ['2026-03-30', 6],
    ['2026-03-23', 4],
  ]);
  expect(report.summary).toMatchObject({
    totalReports: 0,
    totalWords: 10,
    totalMastered: 5,
    averageMasteryRate: 25,
    averageAccuracy: 25,
  });
  // The window reaches a day further back than the bars.
  const bars = reportBars('week', report.summary.dailyStats, today, t);
  expect(bars.map(({ value }) => value)).toEqual([0, 0, 0, 0, 0, 0, 6]);
  expect(selectedBar(bars, '2026-03-23')).toBe(today);
});

test('a month steps over the night on which the clocks change, and a year counts this one only', () => {
  const bars = reportBars('month', [day('2026-03-29', 3)], today, t);
  expect(new Set(bars.map(({ key }) => key)).size).toBe(30);
  expect(bars.at(-2)).toMatchObject({ key: '2026-03-29', value: 3 });
  expect(bars.flatMap(({ label }) => label || [])).toEqual(['1', '8', '15', '22', '30']);
  const year = reportBars(
    'year',
    [day('2025-03-01', 7), day('2026-03-01', 2), day('2026-03-02', 1)],
    today,
    t,
  );
  expect(year.map(({ value }) => value)).toEqual([0, 0, 3, 0, 0, 0, 0, 0, 0, 0, 0, 0]);
});

test('nothing studied, nothing due: there is no report', () => {
  const about = { period: 'year', today, language: 'kr', bookName: '' } as const;
  expect(mergeReport(about).hasContent).toBe(false);
});
