import type { Figure } from './figure';
import { ratioOfPage } from './pages';

export const figures: Figure[] = [
  {
    name: 'a list of 100 lessons with what is completed, against the bare list',
    limit: 1.2,
    measure: () => ratioOfPage('bench/lessonsPage'),
  },
  {
    name: 'the starter route with 156 lessons, against one with 30',
    limit: 1.5,
    measure: () => ratioOfPage('bench/starterPage'),
  },
  {
    name: 'the map with 366 scenarios and their marks, against the map without',
    limit: 1.3,
    measure: () => ratioOfPage('bench/scenarioPage'),
  },
];
