import type { TextInput } from 'react-native';

/** Reports the text that an input method has not finished yet; empty when it is done. */
export function watchComposition(field: TextInput | null, onHeld: (text: string) => void): () => void {
  // react-native-web's field is the page's own element.
  const element = field as unknown as HTMLElement | null;
  const hold = (event: CompositionEvent) => onHeld(event.data);
  const release = () => onHeld('');
  element?.addEventListener('compositionupdate', hold);
  element?.addEventListener('compositionend', release);
  return () => {
    element?.removeEventListener('compositionupdate', hold);
    element?.removeEventListener('compositionend', release);
  };
}
