import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER } from '../platform/animation';
import { CircleCheck } from './icons';
import { useReducedMotion } from './motion';
import { useAppTheme } from './theme/useAppTheme';

/** A check that grows on its disc while a ring fades out around it. */
export function SuccessMark({ size = 48 }: { size?: number }) {
  const { colors } = useAppTheme();
  const still = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(progress, { toValue: 1, duration: 650, useNativeDriver: NATIVE_DRIVER });
    run.start();
    return () => run.stop();
  }, [progress]);

  const along = (inputRange: number[], outputRange: number[]) =>
    progress.interpolate({ inputRange, outputRange });
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      {!still && (
        <Animated.View
          style={[
            styles.part,
            circle,
            {
              borderWidth: 2,
              borderColor: colors.green,
              opacity: along([0, 1], [0.55, 0]),
              transform: [{ scale: along([0, 1], [0.7, 1.2]) }],
            },
          ]}
        />
      )}
      <Animated.View
        style={[
          styles.part,
          circle,
          { backgroundColor: colors.greenSoft },
          !still && { transform: [{ scale: along([0, 0.6, 1], [0.65, 1, 1]) }] },
        ]}
      >
        <CircleCheck color={colors.green} size={0.58 * size} strokeWidth={2.4} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
