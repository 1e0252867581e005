import type { TabRoutes } from './routes';

/** The screen that each tab opens with. */
export const MAIN_TAB_ROOT_ROUTE = {
  Study: 'StudyHome',
  Radio: 'RadioHome',
  Academy: 'AcademyHome',
  Profile: 'ProfileIndex',
} as const satisfies Record<keyof TabRoutes, string>;
