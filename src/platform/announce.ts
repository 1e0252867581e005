import { AccessibilityInfo } from 'react-native';

/** The phone's voice finds out the language by itself: there is no way to name it. */
export const announce = (text: string, _lang?: string): void =>
  AccessibilityInfo.announceForAccessibility(text);
