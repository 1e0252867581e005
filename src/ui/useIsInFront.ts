import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { isAppActive } from '../platform/appState';

/**
 * Returns a function that tells whether the learner is still at this page. A page behind another tab is not drawn and
 * does not notice that it has lost the focus, so it has to ask before it plays a sound.
 */
export function useIsInFront(): () => boolean {
  const page = use(NavigationContext);
  return useCallback(() => page?.isFocused() !== false && isAppActive(), [page]);
}
