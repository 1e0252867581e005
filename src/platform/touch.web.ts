import type { GestureResponderEvent } from 'react-native';
import type { Touch } from './touch';

/** Undefined for a press by a key or a screen reader. */
export function touchOf({ nativeEvent }: GestureResponderEvent): Touch | undefined {
  // For a key, react-native-web passes on the plain event.
  const click = nativeEvent as unknown as PointerEvent | undefined;
  if (!click?.detail) return undefined;
  const { detail, pointerType, clientX, clientY, timeStamp } = click;
  // The system counts the clicks of a mouse, by the speed that its owner has set.
  const isSingle = pointerType !== 'touch' && detail === 1;
  return { x: clientX, y: clientY, at: timeStamp, isSingle };
}
