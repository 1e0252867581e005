import type { ViewStyle } from 'react-native';

/** The browser has no native side; its animations run in script. */
export const NATIVE_DRIVER: boolean = false;

/** Without a layer of its own, the part is drawn again in each frame, and the page below it too. */
export const DRAWN_ONCE = { willChange: 'opacity, transform' } as ViewStyle;
