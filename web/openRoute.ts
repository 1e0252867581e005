import { rootNavigationRef } from '../src/core/rootNavigation';
import type { TabRoutes } from '../src/core/routes';

/**
 * `?open=Game&game=write` opens a page of the study tab once the tabs stand, so that one can be tried out to which no
 * button leads yet; `&tab=Academy` one of another tab.
 */
export function openRouteByAddress(address: URLSearchParams): void {
  const { open: screen, tab = 'Study', ...params } = Object.fromEntries(address);
  if (!screen) return;
  const stops = (['ready', 'state'] as const).map((event) => rootNavigationRef.addListener(event, open));
  function open(): void {
    if (rootNavigationRef.getRootState()?.routes.at(-1)?.name !== 'Main') return;
    for (const stop of stops) stop();
    const page = { screen: tab, params: { screen, params, initial: false } };
    rootNavigationRef.navigate('Main', page as { screen: keyof TabRoutes });
  }
}
