import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { BrandSeal } from '../../../../ui/BrandSeal';
import { BookOpen, Layers } from '../../../../ui/icons';
import { DEMO_COLORS } from '../demoColors';
import { follow, type Timeline } from '../timeline';
import { DockItem } from './DockItem';

const RING = { cx: 32, cy: 32, r: 30, strokeWidth: 4, fill: 'none', stroke: DEMO_COLORS.accent } as const;

interface Props {
  p: Timeline;
  /** How far the Academy has slid in, from 0 to 1. */
  academy: Animated.AnimatedInterpolation<number>;
}

export function DemoDock({ p, academy }: Props) {
  const { t } = useUiLocale();
  const [motion] = useState(() => ({
    thumb: follow(p, [6, 0], [15, 90], [96, 90], [100, 0]),
    study: Animated.subtract(1, academy),
  }));
  return (
    <View style={styles.dock}>
      <View style={styles.pill}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX: motion.thumb }] }]} />
        <DockItem label={t('nav.study')} icon={Layers} active={motion.study} inactive={academy} />
        <DockItem label={t('nav.academy')} icon={BookOpen} active={academy} inactive={motion.study} />
      </View>
      <View style={styles.avatar}>
        <Svg width={64} height={64} style={StyleSheet.absoluteFill}>
          <Circle {...RING} strokeOpacity={0.22} />
          <Circle
            {...RING}
            strokeLinecap="round"
            strokeDasharray="188.5 188.5"
            strokeDashoffset={150}
            transform="rotate(-90 32 32)"
          />
        </Svg>
        <BrandSeal size={56} radius={28} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dock: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pill: {
    flexDirection: 'row',
    gap: 2,
    padding: 5,
    borderRadius: 32,
    backgroundColor: 'rgba(255,255,255,0.75)',
  },
  thumb: {
    position: 'absolute',
    left: 5,
    top: 5,
    width: 88,
    height: 54,
    borderRadius: 27,
    backgroundColor: 'rgba(112,135,128,0.16)',
  },
  avatar: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.75)',
  },
});
