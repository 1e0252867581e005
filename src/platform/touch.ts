import type { GestureResponderEvent } from 'react-native';

/** Where and when something was pressed, by the clock of whatever felt it: a busy page hears of it later. */
export interface Touch {
  x: number;
  y: number;
  at: number;
  /** Known not to be the second half of a double press. */
  isSingle: boolean;
}

/** Nothing for a press that a screen reader made. */
export function touchOf({ nativeEvent }: GestureResponderEvent): Touch | undefined {
  const { pageX, pageY, timestamp } = nativeEvent;
  if (pageX === undefined || timestamp === undefined) return undefined;
  return { x: pageX, y: pageY, at: timestamp, isSingle: false };
}
