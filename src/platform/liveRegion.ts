import type { AccessibilityProps } from 'react-native';

/** Said at once, or after what is being said. */
export type Live = 'alert' | 'status';

/** A part whose changes are read aloud. To Android the role is a description: only the live region makes it speak. */
export const liveRegion = (live?: Live): AccessibilityProps =>
  live ? { role: live, accessibilityLiveRegion: live === 'alert' ? 'assertive' : 'polite' } : {};

/** The text of a dialog that comes by itself. */
export const dialogRegion = liveRegion('alert');
