import { StyleSheet } from 'react-native';
import { rowPressedFill } from './styleHelpers';
import { Tap, type TapProps } from './Tap';
import { useAppTheme } from './theme/useAppTheme';

interface Props extends Pick<TapProps, 'label' | 'lang' | 'onPress'> {
  /** That of the card's corners. */
  borderRadius?: number;
}

/**
 * Lies over a row or card that can be tapped anywhere. Screen readers read a button in one language, whatever stands in
 * it: so only the word is the button, and its meaning a text beside it.
 */
export function WholeTap({ borderRadius, ...tap }: Props) {
  const { isDark } = useAppTheme();
  return <Tap {...tap} style={[styles.over, { borderRadius }]} pressedStyle={rowPressedFill(isDark)} />;
}

const styles = StyleSheet.create({ over: { ...StyleSheet.absoluteFill, zIndex: 1 } });
