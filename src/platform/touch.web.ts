import type { GestureResponderEvent } from 'react-native';
import type { Touch } from './touch';

/** Nothing for a press that a key or a screen reader made. */
export function touchOf({ nativeEvent }: GestureResponderEvent): Touch | undefined {
  const { detail, pointerType, clientX, clientY, timeStamp } = nativeEvent as unknown as PointerEvent;
  if (!detail) return undefined;
  // The system itself counts the clicks of a mouse, by the speed that its owner has set.
  const isSingle = pointerType !== 'touch' && detail === 1;
  return { x: clientX, y: clientY, at: timeStamp, isSingle };
}
