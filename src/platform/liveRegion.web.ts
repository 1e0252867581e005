import type { AccessibilityProps } from 'react-native';
import type { Live } from './liveRegion';

/** A browser reads both roles aloud. */
export const liveRegion = (live?: Live): AccessibilityProps => (live ? { role: live } : {});

/** A browser's dialog takes the focus and is read because of that; as a live region it would be read twice. */
export const dialogRegion: AccessibilityProps = {};
