import type { GestureResponderEvent } from 'react-native';

/** Where and when something was pressed. The time is that of the touch itself, which a busy page handles later. */
export interface Touch {
  x: number;
  y: number;
  at: number;
  /** Known not to be the second half of a double press. */
  isSingle: boolean;
}

/** Undefined for a press by a screen reader. */
export function touchOf({ nativeEvent }: GestureResponderEvent): Touch | undefined {
  const { pageX, pageY, timestamp } = nativeEvent;
  if (pageX === undefined || timestamp === undefined) return undefined;
  return { x: pageX, y: pageY, at: timestamp, isSingle: false };
}
