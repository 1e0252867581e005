import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { syncStudyClock } from '../../../core/time/studyClock';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { nextReviewText } from '../../books/library/reviewDates';
import { RecentStudy } from './RecentStudy';

test('abroad, today is the study day that the plan goes by, not that of the device', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 10, 12) });
  const there = new Date(2026, 2, 11, 12);
  syncStudyClock({ serverTime: there.toISOString(), utcOffsetMinutes: -there.getTimezoneOffset() });
  const report = { id: 'r', reportDate: '2026-03-11', totalWords: 5, masteredCount: 4, masteryRate: 80 };
  renderWithLayers(<RecentStudy reports={[report as never]} />);
  expect(screen.getByText('今天')).toBeTruthy();
  expect(nextReviewText({ state: 'fuzzy', nextReviewAt: '2026-03-11' }, (key) => key)).toBe(
    'library.next.today',
  );
  vi.useRealTimers();
});
