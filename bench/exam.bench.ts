import type { Figure } from './figure';
import { ratioOfPage } from './pages';

export const figures: Figure[] = [
  {
    name: 'choosing an answer in a paper of 44 questions, against one of 4',
    limit: 1.5,
    measure: () => ratioOfPage('bench/examPage'),
  },
];
