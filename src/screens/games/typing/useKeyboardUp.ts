import { useEffect, useState } from 'react';
import { onKeyboardFrame } from '../../../platform/keyboardFrame';

/** Whether the soft keyboard takes its part of the screen. */
export function useKeyboardUp(): boolean {
  const [isUp, setIsUp] = useState(false);
  useEffect(() => onKeyboardFrame((frame) => setIsUp(frame !== null)), []);
  return isUp;
}
