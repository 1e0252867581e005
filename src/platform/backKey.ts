import { BackHandler } from 'react-native';

/** The newest listener is asked first; one that answers true has used the key. */
export function onBackKey(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
