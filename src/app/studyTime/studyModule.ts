import type { NavigationState, PartialState } from '@react-navigation/native';
import { MAIN_TAB_ROOT_ROUTE } from '../../core/tabRoots';

type AnyState = NavigationState | PartialState<NavigationState>;

/** Tabs whose screens count as studying: the root, and the screens that are only looked things up in. */
const TABS: Record<string, { root: string; idle: string[] }> = {
  Study: { root: MAIN_TAB_ROOT_ROUTE.Study, idle: ['Search', 'WordDetail'] },
  Academy: {
    root: MAIN_TAB_ROOT_ROUTE.Academy,
    idle: [MAIN_TAB_ROOT_ROUTE.Academy, 'GlobalSearch', 'WordDetail'],
  },
};

function focusedNames(state: AnyState | undefined): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...focusedNames(route.state)] : [];
}

/** The name under which study time on the focused screen is counted, or null where none is. */
export function studyModule(state: AnyState | undefined): string | null {
  const [root, tabName = '', screen] = focusedNames(state);
  const tab = TABS[tabName];
  if (root !== 'Main' || !tab) return null;
  const name = screen ?? tab.root;
  return tab.idle.includes(name) ? null : name.toLowerCase();
}
