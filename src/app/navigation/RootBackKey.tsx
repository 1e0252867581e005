import { useEffect } from 'react';
import { rootNavigationRef } from '../../core/rootNavigation';
import { onBackKey } from '../../platform/backKey';

function leaveTopScreen(): boolean {
  if (!rootNavigationRef.isReady() || !rootNavigationRef.canGoBack()) return false;
  rootNavigationRef.goBack();
  return true;
}

/** Mounted first and therefore asked last: layers and screens may use the key before it leaves a screen. */
export function RootBackKey() {
  useEffect(() => onBackKey(leaveTopScreen), []);
  return null;
}
