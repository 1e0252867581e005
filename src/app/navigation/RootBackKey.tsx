import { useEffect } from 'react';
import { rootNavigationRef } from '../../core/rootNavigation';
import { onBackKey } from '../../platform/backKey';

function leaveTopScreen(): boolean {
  if (!rootNavigationRef.isReady() || !rootNavigationRef.canGoBack()) return false;
  rootNavigationRef.goBack();
  return true;
}

/** Stands before the layers and screens, so that all of them are asked before the key leaves a screen. */
export function RootBackKey() {
  useEffect(() => onBackKey(leaveTopScreen), []);
  return null;
}
