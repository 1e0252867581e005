import type { WordsSettings } from './records/study';
import { REVIEW_INTERVALS } from './reviewIntervals';

/** How somebody studies who has not changed the settings. */
export const STUDY_DEFAULTS = {
  dailyNewWords: 10,
  wordOrder: 'asc',
  autoPlayAudio: true,
  showPronunciation: true,
  showExplanation: true,
  playbackSpeed: 0.75,
  intervalForgot: REVIEW_INTERVALS.again,
  intervalHard: REVIEW_INTERVALS.hard,
  intervalGood: REVIEW_INTERVALS.good,
  intervalEasy: REVIEW_INTERVALS.easy,
} satisfies Required<WordsSettings>;
