import type { ViewStyle } from 'react-native';

/** Core animations run on the phone's native side. */
export const NATIVE_DRIVER: boolean = true;

/** For parts that slide or fade over a page, so that both are drawn only once. A phone does that by itself. */
export const DRAWN_ONCE: ViewStyle = {};
