import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useGuestLogin } from '../../auth/guestLogin';
import { useAuth } from '../../auth/useAuth';
import { haptics } from '../../core/device/haptics';
import type { AuthStatus } from '../../core/learner';
import type { TabName } from './tabOrder';

/** Profile belongs to an account, so a guest is asked to sign in. */
const shouldInterceptGuestProfileTab = (status: AuthStatus, tab: TabName): boolean =>
  status === 'guest' && tab === 'Profile';

/** What a press on a tab does, wherever it is drawn. */
export function useTabPress({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const { status } = useAuth();
  const { presentGuestLogin } = useGuestLogin();

  function press(name: TabName): void {
    const index = state.routes.findIndex((route) => route.name === name);
    const route = state.routes[index];
    if (!route) return;
    if (shouldInterceptGuestProfileTab(status, name)) {
      haptics.selection();
      presentGuestLogin();
      return;
    }
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (state.index === index || event.defaultPrevented) return;
    haptics.selection();
    navigation.navigate(route.name, route.params);
  }

  /** A slow finger means the tab as well: the press that follows a long one is not told. */
  function longPress(name: TabName): void {
    const route = state.routes.find((candidate) => candidate.name === name);
    if (route) navigation.emit({ type: 'tabLongPress', target: route.key });
    press(name);
  }
  return { press, longPress };
}
