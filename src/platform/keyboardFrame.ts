import { Keyboard } from 'react-native';

/** The upper edge of the on-screen keyboard in window coordinates, null when it is away. */
export function onKeyboardTop(listener: (top: number | null) => void): () => void {
  const shown = Keyboard.addListener('keyboardDidShow', (event) => listener(event.endCoordinates.screenY));
  const hidden = Keyboard.addListener('keyboardDidHide', () => listener(null));
  return () => {
    shown.remove();
    hidden.remove();
  };
}
