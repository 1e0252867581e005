import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { NATIVE_DRIVER } from '../../platform/animation';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { LaunchSegment } from './LaunchSegment';
import { LAUNCH_STAGES, type LaunchStage, STATUS_LINES } from './launchStages';

/** What the start is doing: the line of the current step slides into the place of the one before. */
export function LaunchStatus({ stage, reduced }: { stage: LaunchStage; reduced: boolean }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { step, segments } = LAUNCH_STAGES[stage];
  const [position] = useState(() => new Animated.Value(step));
  useEffect(() => {
    const run = Animated.spring(position, {
      toValue: step,
      damping: 22,
      stiffness: 180,
      useNativeDriver: NATIVE_DRIVER,
    });
    run.start();
    return () => run.stop();
  }, [position, step]);

  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <View style={styles.lines}>
          {STATUS_LINES.map(({ title, meta }, index) => {
            const inputRange = [index - 1, index, index + 1];
            const isCurrent = index === step;
            return (
              <Animated.View
                key={title}
                aria-hidden={!isCurrent}
                style={[
                  index > 0 && styles.over,
                  {
                    opacity: position.interpolate({
                      inputRange,
                      outputRange: [0, 1, 0],
                      extrapolate: 'clamp',
                    }),
                    transform: [
                      {
                        translateY: position.interpolate({
                          inputRange,
                          outputRange: [10, 0, -10],
                          extrapolate: 'clamp',
                        }),
                      },
                    ],
                  },
                ]}
              >
                <Text numberOfLines={1} style={[styles.title, { color: colors.ink }]}>
                  {t(title)}
                </Text>
                <Text numberOfLines={1} style={[styles.meta, { color: colors.ink3 }]}>
                  {t(meta)}
                </Text>
              </Animated.View>
            );
          })}
        </View>
        <Text style={[styles.counter, { color: colors.ink3 }]}>{`${step + 1} / 3`}</Text>
      </View>
      <View style={styles.segments}>
        {STATUS_LINES.map(({ segment }, index) => (
          <LaunchSegment
            key={segment}
            label={t(segment)}
            state={segments[index] ?? 'pending'}
            reduced={reduced}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  head: { flexDirection: 'row', gap: 12 },
  lines: { flex: 1 },
  over: { position: 'absolute', left: 0, right: 0, top: 0 },
  title: { fontFamily: fonts.uiBold, fontSize: 16, lineHeight: 22 },
  meta: { fontSize: 12.5, lineHeight: 18, marginTop: 2 },
  counter: { fontFamily: fonts.latin, fontSize: 13, lineHeight: 22 },
  segments: { flexDirection: 'row', gap: 10 },
});
