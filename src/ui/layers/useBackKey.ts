import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { addBackListener } from './backStack';
import { InsideLayer } from './InsideLayer';

/**
 * The back key while this screen or layer is the one in front. `onBack` answers whether it used the key;
 * otherwise the key does what it would have done.
 */
export function useBackKey(onBack: () => boolean, active = true): void {
  const layer = use(InsideLayer);
  const navigation = use(NavigationContext);
  const press = useEffectEvent(() => (layer !== undefined || navigation?.isFocused() !== false) && onBack());
  useEffect(() => (active ? addBackListener({ layer, press: () => press() }) : undefined), [active, layer]);
}
