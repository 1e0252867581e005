import type { TextInput } from 'react-native';

/** A phone does not tell what its input method holds in hand. */
export const watchComposition = (_field: TextInput | null, _onHeld: (text: string) => void): (() => void) => {
  return () => {};
};
