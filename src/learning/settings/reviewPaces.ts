import { REVIEW_INTERVALS } from '../../core/reviewIntervals';
import type { MessageKey } from '../../i18n/messages';

interface ReviewPace {
  key: 'intensive' | 'standard' | 'relaxed';
  labelKey: MessageKey;
  descriptionKey: MessageKey;
  /** Days until a word comes back, after each answer. */
  forgot: number;
  hard: number;
  good: number;
  easy: number;
}

const { again, hard, good, easy } = REVIEW_INTERVALS;

/**
 * How closely reviews may follow one another.
 * @public So far, reviews follow `core/reviewIntervals.ts`, the standard pace.
 */
export const PACES: readonly ReviewPace[] = [
  {
    key: 'intensive',
    labelKey: 'study.paceIntensive',
    descriptionKey: 'study.paceIntensiveDesc',
    forgot: 1,
    hard: 1,
    good: 3,
    easy: 7,
  },
  {
    key: 'standard',
    labelKey: 'study.paceStandard',
    descriptionKey: 'study.paceStandardDesc',
    forgot: again,
    hard,
    good,
    easy,
  },
  {
    key: 'relaxed',
    labelKey: 'study.paceRelaxed',
    descriptionKey: 'study.paceRelaxedDesc',
    forgot: 1,
    hard: 3,
    good: 14,
    easy: 30,
  },
];
