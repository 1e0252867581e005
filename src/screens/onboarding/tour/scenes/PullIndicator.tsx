import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { ArrowDown, Search } from '../../../../ui/icons';
import { Text } from '../../../../ui/Text';
import { fonts } from '../../../../ui/theme/fonts';
import { AnimatedCircle } from '../animatedDrawing';
import { DEMO_COLORS } from '../demoColors';
import { follow, type Timeline, usePhase } from '../timeline';

const { accent, ink, ink3, onAccent } = DEMO_COLORS;
const RING = { cx: 14.5, cy: 14.5, r: 13, strokeWidth: 2.5, fill: 'none', stroke: accent } as const;
const LENGTH = 2 * Math.PI * RING.r;
const RELEASED_AT = [40];

/** Says what will happen when the finger is lifted. */
export function PullIndicator({ p }: { p: Timeline }) {
  const { t } = useUiLocale();
  const isReady = usePhase(p, RELEASED_AT) > 0;
  const [motion] = useState(() => {
    const seen = (hidden: number, shown: number) =>
      follow(p, [8, hidden], [42, shown], [72, shown], [86, hidden]);
    return {
      pill: { opacity: seen(0, 1), transform: [{ translateY: seen(-34, 0) }, { scale: seen(0.94, 1) }] },
      ring: follow(p, [8, LENGTH], [40, 0]),
    };
  });
  return (
    <View style={styles.place}>
      <Animated.View style={[styles.pill, motion.pill]}>
        <View style={styles.ring}>
          <Svg width={29} height={29} style={StyleSheet.absoluteFill}>
            <Circle {...RING} strokeOpacity={0.16} />
            <AnimatedCircle
              {...RING}
              strokeLinecap="round"
              strokeDasharray={`${LENGTH} ${LENGTH}`}
              strokeDashoffset={motion.ring}
              transform="rotate(-90 14.5 14.5)"
            />
          </Svg>
          <View style={[styles.core, isReady && { backgroundColor: accent }]}>
            {isReady ? <Search size={13} color={onAccent} /> : <ArrowDown size={13} color={accent} />}
          </View>
        </View>
        <View>
          <Text style={{ fontSize: 12.5, fontFamily: fonts.uiBold, color: ink }}>
            {t(isReady ? 'onboarding.tour.demo.release' : 'onboarding.tour.demo.pull')}
          </Text>
          <Text style={{ fontSize: 11, fontFamily: fonts.uiMedium, color: ink3 }}>
            {t(isReady ? 'onboarding.tour.demo.releaseHint' : 'onboarding.tour.demo.pullHint')}
          </Text>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 14, left: 0, right: 0, alignItems: 'center' },
  pill: {
    height: 43,
    paddingLeft: 8,
    paddingRight: 16,
    borderRadius: 22,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    backgroundColor: 'rgba(232,238,234,0.95)',
    boxShadow: '0px 4px 14px rgba(29,26,21,0.1)',
  },
  ring: { width: 29, height: 29, alignItems: 'center', justifyContent: 'center' },
  core: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
});
