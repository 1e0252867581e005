import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { addBackListener } from './backStack';
import { InsideLayer } from './InsideLayer';

/**
 * Handles the back key while this screen or layer is in front. `onBack` returns whether it used the key; if not, the
 * key does what it usually does.
 */
export function useBackKey(onBack: () => boolean, active = true): void {
  const layer = use(InsideLayer);
  const navigation = use(NavigationContext);
  const press = useEffectEvent(() => (layer !== undefined || navigation?.isFocused() !== false) && onBack());
  useEffect(() => (active ? addBackListener({ layer, press: () => press() }) : undefined), [active, layer]);
}
