// No page uses this yet: the settings have no row for the days between reviews.

import { REVIEW_INTERVALS } from '../../core/reviewIntervals';
import type { MessageKey } from '../../i18n/messages';

interface ReviewPace {
  key: 'intensive' | 'standard' | 'relaxed';
  labelKey: MessageKey;
  descriptionKey: MessageKey;
  /** Days until a word comes back, after each answer. */
  intervals: Record<keyof typeof REVIEW_INTERVALS, number>;
}

/** How closely reviews may follow one another. */
export const PACES: readonly ReviewPace[] = [
  {
    key: 'intensive',
    labelKey: 'study.paceIntensive',
    descriptionKey: 'study.paceIntensiveDesc',
    intervals: { again: 1, hard: 1, good: 3, easy: 7 },
  },
  {
    key: 'standard',
    labelKey: 'study.paceStandard',
    descriptionKey: 'study.paceStandardDesc',
    intervals: REVIEW_INTERVALS,
  },
  {
    key: 'relaxed',
    labelKey: 'study.paceRelaxed',
    descriptionKey: 'study.paceRelaxedDesc',
    intervals: { again: 1, hard: 3, good: 14, easy: 30 },
  },
];
