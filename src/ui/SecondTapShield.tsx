import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const TICK_MS = 25;
/** 350 ms: no double tap is slower. */
const DOUBLE_TAP_TICKS = 14;

interface Props {
  /** From the foot of the page up. */
  height: number | '100%';
}

/**
 * Lies over the buttons of a page that has just taken the place of another, or over the backdrop of a sheet
 * or dialog. The second tap of a double tap was meant for what was there before; without this it would rate, skip or
 * begin something unseen, or close what the first tap has opened.
 *
 * It counts ticks instead of reading the clock: a busy page delivers a tap long after it was made, and however long
 * it stood still counts as one tick.
 */
export function SecondTapShield({ height }: Props) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    let ticks = 0;
    const timer = setInterval(() => {
      ticks += 1;
      if (ticks < DOUBLE_TAP_TICKS) return;
      clearInterval(timer);
      setIsUp(false);
    }, TICK_MS);
    return () => clearInterval(timer);
  }, []);
  return isUp && <View aria-hidden style={[styles.shield, { height }]} />;
}

const styles = StyleSheet.create({
  // With a mouse, the same double click would select the page's texts.
  shield: { position: 'absolute', left: 0, right: 0, bottom: 0, userSelect: 'none' },
});
