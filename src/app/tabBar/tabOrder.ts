import type { TabRoutes } from '../../core/routes';

export type TabName = keyof TabRoutes;

/** The tabs side by side, or one below the other beside a wide window. */
export const TAB_ORDER = ['Study', 'Radio', 'Academy', 'Profile'] as const satisfies TabName[];

export type DockTab = Exclude<(typeof TAB_ORDER)[number], 'Profile'>;

/** Profile is the learner's picture, which stands apart wherever the tabs are drawn. */
export const DOCK_TABS = TAB_ORDER.filter((name): name is DockTab => name !== 'Profile');
