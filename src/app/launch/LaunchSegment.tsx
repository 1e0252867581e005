import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Check } from '../../ui/icons';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { timed } from './animate';

const FILLED = { pending: 0, active: 0.6, complete: 1 } as const;

interface Props {
  label: string;
  state: keyof typeof FILLED;
  reduced: boolean;
}

/** One of the three steps of the start. */
export function LaunchSegment({ label, state, reduced }: Props) {
  const { colors } = useAppTheme();
  const [fill] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = timed(fill, {
      to: FILLED[state],
      duration: 900,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      inScript: true,
    });
    run.start();
    return () => run.stop();
  }, [fill, state]);

  const color = state === 'pending' ? colors.inkFaint : colors.ink2;
  return (
    <View style={styles.segment}>
      <View style={[styles.track, { backgroundColor: `${colors.ink}1A` }]}>
        <Animated.View
          style={[
            styles.track,
            {
              backgroundColor: colors.accent,
              width: fill.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }),
            },
          ]}
        />
        {state === 'active' && !reduced && <Shine />}
      </View>
      <View style={styles.label}>
        {state === 'complete' && (
          <Check size={11} strokeWidth={3} color={colors.accentInk} style={styles.check} />
        )}
        <Text numberOfLines={2} style={{ flex: 1, fontSize: 11, lineHeight: 15, color }}>
          {label}
        </Text>
      </View>
    </View>
  );
}

function Shine() {
  const [sweep] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.loop(timed(sweep, { to: 1, duration: 1200, easing: Easing.linear, inScript: true }));
    run.start();
    return () => run.stop();
  }, [sweep]);
  const left = sweep.interpolate({ inputRange: [0, 1], outputRange: ['-40%', '100%'] });
  return <Animated.View style={[styles.shine, { left }]} />;
}

const styles = StyleSheet.create({
  segment: { flex: 1, gap: 7 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  shine: { position: 'absolute', top: 0, bottom: 0, width: '40%', backgroundColor: 'rgba(255,255,255,0.55)' },
  // Room for a second line, which a label may need only once its mark stands before it.
  label: { flexDirection: 'row', gap: 3, minHeight: 30 },
  check: { marginTop: 2 },
});
