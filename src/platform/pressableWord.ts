import type { TextProps } from 'react-native';

type PressedWord = Pick<TextProps, 'accessibilityRole' | 'onPress'>;

/** A word within a text that can be pressed. Android's screen reader comes to links within a text, never to buttons. */
export const pressableWord = (onPress: () => void): PressedWord => ({ accessibilityRole: 'link', onPress });
