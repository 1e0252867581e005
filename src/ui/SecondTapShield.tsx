import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** No double tap is slower. */
const DOUBLE_TAP_MS = 350;

interface Props {
  /** From the foot of the page up. */
  height: number | '100%';
}

/**
 * Lies over the buttons of a page that has just taken the place of another, or over the backdrop of a sheet
 * or dialog. The second tap of a double tap was meant for what was there before; without this it would rate, skip or
 * begin something unseen, or close what the first tap has opened.
 */
export function SecondTapShield({ height }: Props) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View aria-hidden style={[styles.shield, { height }]} />;
}

const styles = StyleSheet.create({
  // With a mouse, the same double click would select the page's texts.
  shield: { position: 'absolute', left: 0, right: 0, bottom: 0, userSelect: 'none' },
});
