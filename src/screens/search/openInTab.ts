import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { AcademyRoutes, StudyRoutes } from '../../core/routes';

/** The navigator of the page that calls, in whichever tab it stands. */
export type StackNavigation = Pick<NavigationProp<ParamListBase>, 'getState' | 'getParent' | 'navigate'>;

const HOMES = { Study: 'StudyHome', Academy: 'AcademyHome' } as const;
const stands = (navigation: StackNavigation, tab: keyof typeof HOMES) =>
  navigation.getState().routeNames.includes(HOMES[tab]);

function openIn(tab: keyof typeof HOMES, navigation: StackNavigation, screen: string, params?: object): void {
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

/** Both tabs have a page for a word. */
export function openWordDetail(navigation: StackNavigation, params: StudyRoutes['WordDetail']): void {
  if (stands(navigation, 'Academy')) navigation.navigate('WordDetail', params);
  else openIn('Study', navigation, 'WordDetail', params);
}
