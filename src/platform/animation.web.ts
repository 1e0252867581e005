import type { ViewStyle } from 'react-native';

/** The browser has no native side; its animations run in script. */
export const NATIVE_DRIVER: boolean = false;

/** Without a texture of its own, it is drawn anew in each frame, with all that lies under it. */
export const DRAWN_ONCE = { willChange: 'opacity, transform' } as ViewStyle;
