import type { TabRoutes } from '../../core/routes';

export const MAIN_TAB_ROOT_ROUTE = {
  Study: 'StudyHome',
  Radio: 'RadioHome',
  Academy: 'AcademyHome',
  Profile: 'ProfileIndex',
} as const;

/** The bar belongs to the roots of the tabs; every other screen has the whole height. */
export const shouldHideMainTabBar = (tab: keyof TabRoutes, focusedRoute?: string): boolean =>
  (focusedRoute ?? MAIN_TAB_ROOT_ROUTE[tab]) !== MAIN_TAB_ROOT_ROUTE[tab];
