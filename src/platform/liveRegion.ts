import type { AccessibilityProps } from 'react-native';

/** Read aloud at once, or after what is being said. */
export type Live = 'alert' | 'status';

/** A part whose changes are read aloud. For Android the role only describes it: the live region makes it speak. */
export const liveRegion = (live?: Live): AccessibilityProps =>
  live ? { role: live, accessibilityLiveRegion: live === 'alert' ? 'assertive' : 'polite' } : {};

/** For the text of a dialog that opens by itself. */
export const dialogRegion = liveRegion('alert');
