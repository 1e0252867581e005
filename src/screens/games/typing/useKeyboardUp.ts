import { useEffect, useState } from 'react';
import { onKeyboardTop } from '../../../platform/keyboardFrame';

/** Whether the soft keyboard takes its part of the screen. */
export function useKeyboardUp(): boolean {
  const [isUp, setIsUp] = useState(false);
  useEffect(() => onKeyboardTop((top) => setIsUp(top !== null)), []);
  return isUp;
}
