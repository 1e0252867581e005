import type { TextInput } from 'react-native';

/** A phone does not report what its input method has not finished yet. */
export const watchComposition = (_field: TextInput | null, _onHeld: (text: string) => void): (() => void) => {
  return () => {};
};
