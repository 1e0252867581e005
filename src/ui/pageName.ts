import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { rootNavigationRef } from '../core/rootNavigation';
import { announce } from '../platform/announce';
import { namePage } from '../platform/tabTitle';

/** Names by route key; the first page of a tab uses the tab's name. */
const names = new Map<string, string>();

let shown: string | undefined;
let telling: ReturnType<typeof setTimeout> | undefined;
/** Waits a moment, because a page that is still loading may change its name. */
const REST_MS = 300;

/** To be called whenever another page may be in front. Its name is then announced to screen readers. */
export function showPageName(): void {
  const route = rootNavigationRef.isReady() ? rootNavigationRef.getCurrentRoute() : undefined;
  const name = route && (names.get(route.key) ?? names.get(route.name));
  if (name === shown) return;
  shown = name;
  namePage(name);
  clearTimeout(telling);
  if (name) telling = setTimeout(() => announce(name), REST_MS);
}

export function nameRoute(route: string, name: string): () => void {
  names.set(route, name);
  showPageName();
  return () => {
    names.delete(route);
    showPageName();
  };
}

/** What the page around it is called, for the frames that show its title. */
export function usePageName(name: string): void {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => (key ? nameRoute(key, name) : undefined), [key, name]);
}
