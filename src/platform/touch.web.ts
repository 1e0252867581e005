import type { GestureResponderEvent } from 'react-native';
import type { Touch } from './touch';

/** Nothing for a press that a key or a screen reader made. */
export function touchOf({ nativeEvent }: GestureResponderEvent): Touch | undefined {
  // react-native-web hands on the plain event of a key.
  const click = nativeEvent as unknown as PointerEvent | undefined;
  if (!click?.detail) return undefined;
  const { detail, pointerType, clientX, clientY, timeStamp } = click;
  // The system itself counts the clicks of a mouse, by the speed that its owner has set.
  const isSingle = pointerType !== 'touch' && detail === 1;
  return { x: clientX, y: clientY, at: timeStamp, isSingle };
}
