/*
 * Shows a ring that closes around a breathing seal while the rows of the plan appear below it. The
 * ring follows a fixed time of 2.6 seconds, not the progress of any work, and the component does
 * not report when it is done. With reduced motion the ring is closed, the seal rests and the rows
 * are in place from the start.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BrandSeal } from '../../../ui/BrandSeal';
import { useReducedMotion } from '../../../ui/motion';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AnimatedCircle } from '../tour/animatedDrawing';
import { between, useRun } from '../useRun';
import { PlanRow } from './PlanRow';
import { useBreath } from './useBreath';

/**
 * Shared by the pale and the moving circle, so that they cover each other exactly. The outer edge
 * lies at 55 + 3 = 58 from the centre, inside the 64 that the drawing has.
 */
const RING = { cx: 64, cy: 64, r: 55, strokeWidth: 6, fill: 'none' } as const;
/**
 * About 345.6. The dash and the gap are both this long, so an offset of the full length hides the
 * ring, half of it shows half a ring, and 0 closes it.
 */
const LENGTH = 2 * Math.PI * RING.r;

/** The plan writes itself while it is being saved. */
export function OnboardingPlanGeneration({ rows }: { rows: readonly string[] }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const still = useReducedMotion();
  // Runs in script because it drives the dash offset of a drawing.
  const closing = useRun({ duration: 2600, easing: Easing.bezier(0.4, 0, 0.2, 1), still, inScript: true });
  const breath = useBreath(1000, still);
  // Rows start at 300, 900, 1500 ms and so on. Each text is also the key of its row, so the texts
  // must differ. The ring is turned by -90 degrees because a circle would otherwise begin at its
  // right side, not at the top.
  return (
    <View style={styles.page}>
      <View style={styles.ring}>
        <Svg width={128} height={128} style={StyleSheet.absoluteFill}>
          <Circle {...RING} stroke={tint(colors.accent, '2E')} />
          <AnimatedCircle
            {...RING}
            stroke={colors.accent}
            strokeLinecap="round"
            strokeDasharray={`${LENGTH} ${LENGTH}`}
            strokeDashoffset={between(closing, LENGTH, 0)}
            transform="rotate(-90 64 64)"
          />
        </Svg>
        <Animated.View style={{ transform: [{ scale: between(breath, 1, 1.04) }] }}>
          <BrandSeal size={80} radius={22} />
        </Animated.View>
      </View>
      <Text live="status" style={[styles.title, { color: colors.ink }]}>
        {t('onboarding.tour.generating')}
      </Text>
      <View style={styles.rows}>
        {rows.map((row, at) => (
          <PlanRow key={row} text={row} delay={300 + 600 * at} still={still} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 28,
    paddingHorizontal: 8,
    paddingBottom: 60,
  },
  ring: { width: 128, height: 128, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 20, textAlign: 'center', fontFamily: fonts.uiBold },
  rows: { width: '100%', maxWidth: 340, gap: 10 },
});
