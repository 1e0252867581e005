import type { AccessibilityProps } from 'react-native';
import type { Live } from './liveRegion';

/** A browser reads both roles aloud. */
export const liveRegion = (live?: Live): AccessibilityProps => (live ? { role: live } : {});
