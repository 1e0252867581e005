import { type RefObject, useEffect, useState } from 'react';
import type { TextInput } from 'react-native';
import { watchComposition } from '../platform/composition';

/**
 * Some keyboards hold back each word until the space after it, so after this time even half-typed letters are taken.
 */
const LONG_REST = 1500;

/** Letters on their way to a character: Pinyin, romaji, or a Korean syllable without its vowel. */
const HALF_TYPED = /[a-zㄱ-ㅣ]/i;

/** Calls `onRest` with the text of a field once the learner has stopped typing for a moment. */
export function useRestingText(
  field: RefObject<TextInput | null>,
  text: string,
  rest: number,
  onRest: ((text: string) => void) | undefined,
): void {
  const [isHalfTyped, setHalfTyped] = useState(false);
  useEffect(() => watchComposition(field.current, (held) => setHalfTyped(HALF_TYPED.test(held))), [field]);

  const pause = isHalfTyped ? LONG_REST : rest;
  useEffect(() => {
    if (!onRest) return;
    const timer = setTimeout(() => onRest(text), pause);
    return () => clearTimeout(timer);
  }, [text, pause, onRest]);
}
