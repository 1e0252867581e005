/*
 * Draws one row of the plan, which fades in while it rises and then gets its tick. The row and the
 * tick have a value each, both timed from the delay that the parent gives. The tick lies inside
 * the row, so it can never be more visible than the row itself.
 */
import { Animated, Easing, StyleSheet } from 'react-native';
import { Check } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { between, useRun } from '../useRun';
import { useSpringIn } from './useSpringIn';

interface Props {
  text: string;
  /** The delay before it appears; its tick follows. */
  delay: number;
  /**
   * Read on mounting only; a later change does not stop or move the row.
   */
  still: boolean;
}

export function PlanRow({ text, delay, still }: Props) {
  const { colors } = useAppTheme();
  const row = useRun({ duration: 400, delay, easing: Easing.inOut(Easing.ease), still });
  // Starts 100 ms after the row has come to rest: with a delay of 900 the row ends at 1300 and the
  // tick starts at 1400. Its damping is low for its stiffness, so it swings further past its size
  // than the logo on the welcome page.
  const tick = useSpringIn({ delay: delay + 500, damping: 10, stiffness: 200, still });
  const rising = { opacity: row, transform: [{ translateY: between(row, 18, 0) }] };
  return (
    <Animated.View style={[styles.row, { backgroundColor: colors.glassStrong }, rising]}>
      <Animated.View
        style={[
          styles.tick,
          { backgroundColor: colors.accent, opacity: tick.opacity, transform: [{ scale: tick.scale }] },
        ]}
      >
        <Check size={13} strokeWidth={3} color={colors.onAccent} />
      </Animated.View>
      <Text style={[styles.text, { color: colors.ink }]}>{text}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 16,
  },
  tick: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, fontSize: 14, lineHeight: 20, fontFamily: fonts.uiMedium },
});
