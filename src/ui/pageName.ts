import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { rootNavigationRef } from '../core/rootNavigation';
import { namePage } from '../platform/tabTitle';

/** By the key of the route, and for the first page of a tab by its name. */
const names = new Map<string, string>();

/** To be called whenever another page may have come to the front. */
export function showPageName(): void {
  const route = rootNavigationRef.isReady() ? rootNavigationRef.getCurrentRoute() : undefined;
  namePage(route && (names.get(route.key) ?? names.get(route.name)));
}

export function nameRoute(route: string, name: string): () => void {
  names.set(route, name);
  showPageName();
  return () => void names.delete(route);
}

/** What the page around it is called, for the frames that show its title. */
export function usePageName(name: string): void {
  const key = use(NavigationRouteContext)?.key;
  useEffect(() => (key ? nameRoute(key, name) : undefined), [key, name]);
}
