import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { isAppActive } from '../platform/appState';

/**
 * Tells whether the learner is still at this page. One behind another tab is not drawn, and does not hear that it has
 * lost the focus: it has to ask before it makes itself heard.
 */
export function useIsInFront(): () => boolean {
  const page = use(NavigationContext);
  return useCallback(() => page?.isFocused() !== false && isAppActive(), [page]);
}
