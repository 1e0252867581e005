import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { AcademyRoutes, StudyRoutes, TabRoutes } from './routes';
import { MAIN_TAB_ROOT_ROUTE } from './tabRoots';

/** The navigator of the page that calls, in whichever tab it stands. */
export type StackNavigation = Pick<
  NavigationProp<ParamListBase>,
  'getState' | 'getParent' | 'isFocused' | 'navigate'
>;

const stands = (navigation: StackNavigation, tab: keyof TabRoutes) =>
  navigation.getState().routeNames.includes(MAIN_TAB_ROOT_ROUTE[tab]);

/** Which tab's pages the calling page stands among. */
export function stackKindOf(navigation: StackNavigation): 'study' | 'academy' | 'unknown' {
  if (stands(navigation, 'Study')) return 'study';
  return stands(navigation, 'Academy') ? 'academy' : 'unknown';
}

function openIn(tab: keyof TabRoutes, navigation: StackNavigation, screen: string, params?: object): void {
  if (stands(navigation, tab)) navigation.navigate(screen, params);
  // The tab's home stays beneath, so that going back leads there.
  else navigation.getParent()?.navigate(tab, { screen, params, initial: false });
}

export function openInAcademy<Route extends keyof AcademyRoutes>(
  navigation: StackNavigation,
  screen: Route,
  params: AcademyRoutes[Route],
): void {
  openIn('Academy', navigation, screen, params as object | undefined);
}

export function openInStudy<Route extends keyof StudyRoutes>(
  navigation: StackNavigation,
  screen: Route,
  params?: StudyRoutes[Route],
): void {
  openIn('Study', navigation, screen, params as object | undefined);
}

/** Both tabs have a page for a word. */
export function openWordDetail(navigation: StackNavigation, params: StudyRoutes['WordDetail']): void {
  if (stands(navigation, 'Academy')) navigation.navigate('WordDetail', params);
  else openIn('Study', navigation, 'WordDetail', params);
}
