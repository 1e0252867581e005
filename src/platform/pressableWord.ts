import type { TextProps } from 'react-native';

/** A word within a text that is pressed like a button. */
export const pressableWord = (onPress: () => void): TextProps => ({ accessibilityRole: 'button', onPress });
