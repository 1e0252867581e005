import type { ViewStyle } from 'react-native';

/** Core animations run on the phone's native side. */
export const NATIVE_DRIVER: boolean = true;

/** For what slides or fades over a page: it is drawn once, and so is the page below. A phone sees to that by itself. */
export const DRAWN_ONCE: ViewStyle = {};
