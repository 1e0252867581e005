import { AppState } from 'react-native';

export const isAppActive = () => AppState.currentState === 'active';

export function onAppActiveChange(listener: (active: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}
