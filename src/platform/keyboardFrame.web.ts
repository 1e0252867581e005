import type { TextInput } from 'react-native';
import type { KeyboardFrame } from './keyboardFrame';

/** A page gets no keyboard events. When its visible part shrinks by more than this, the keyboard is open. */
const SMALLEST = 80;

export function onKeyboardFrame(listener: (frame: KeyboardFrame | null) => void): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  const tell = () => {
    const bottom = window.innerHeight;
    // Zooming in shrinks the visible part as well, so it is measured at its usual size.
    const isUp = bottom - view.height * view.scale > SMALLEST;
    listener(isUp ? { top: view.height + view.offsetTop, bottom } : null);
  };
  tell();
  view.addEventListener('resize', tell);
  return () => view.removeEventListener('resize', tell);
}

export const openKeyboard = (field: TextInput | null): void => field?.focus();
