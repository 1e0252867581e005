import { Dimensions, Keyboard, type TextInput } from 'react-native';

/** Where the on-screen keyboard stands, in window coordinates. */
export interface KeyboardFrame {
  top: number;
  /** The lower edge of the window. */
  bottom: number;
}

/** Tells where the on-screen keyboard stands, null when it is away. One that is up already is told at once. */
export function onKeyboardFrame(listener: (frame: KeyboardFrame | null) => void): () => void {
  const tell = ({ screenY }: { screenY: number }) =>
    listener({ top: screenY, bottom: Dimensions.get('screen').height });
  const shown = Keyboard.addListener('keyboardDidShow', (event) => tell(event.endCoordinates));
  const hidden = Keyboard.addListener('keyboardDidHide', () => listener(null));
  const present = Keyboard.metrics();
  if (present) tell(present);
  return () => {
    shown.remove();
    hidden.remove();
  };
}

/**
 * Opens the keyboard for a field. The back key closes the keyboard but leaves the focus, and a field that has the focus
 * cannot get it again.
 */
export function openKeyboard(field: TextInput | null): void {
  if (!Keyboard.isVisible()) field?.blur();
  field?.focus();
}
