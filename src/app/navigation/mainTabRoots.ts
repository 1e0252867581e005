import type { TabRoutes } from '../../core/routes';
import { MAIN_TAB_ROOT_ROUTE } from '../../core/tabRoots';

/** The bar belongs to the roots of the tabs; every other screen has the whole height. */
export const shouldHideMainTabBar = (tab: keyof TabRoutes, focusedRoute?: string): boolean =>
  (focusedRoute ?? MAIN_TAB_ROOT_ROUTE[tab]) !== MAIN_TAB_ROOT_ROUTE[tab];
