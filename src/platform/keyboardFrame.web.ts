import type { TextInput } from 'react-native';
import type { KeyboardFrame } from './keyboardFrame';

/** A page has no keyboard events; what shrinks its visible part by more than this is the keyboard. */
const SMALLEST = 80;

export function onKeyboardFrame(listener: (frame: KeyboardFrame | null) => void): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  const tell = () => {
    const bottom = window.innerHeight;
    // Two fingers that zoom in shrink the visible part as well, but not what it would be at its usual size.
    const isUp = bottom - view.height * view.scale > SMALLEST;
    listener(isUp ? { top: view.height + view.offsetTop, bottom } : null);
  };
  tell();
  view.addEventListener('resize', tell);
  return () => view.removeEventListener('resize', tell);
}

export const openKeyboard = (field: TextInput | null): void => field?.focus();
