import type { QueryClient } from '@tanstack/react-query';
import { markStale } from './markStale';

/** Everything that tells how far a learner has got: an answer anywhere moves it all. */
const PROGRESS = [
  'dashboard',
  'attempts',
  'review-queue',
  'review-summary',
  'weak-vocabulary',
  'knowledge-tree',
  'study',
];

export const markExamProgressStale = (client: QueryClient): void =>
  // An exam makes a day of study.
  markStale(client, ['me', 'daily-quests'], ...PROGRESS.map((part) => ['exam', part]));
