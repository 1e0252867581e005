/*
 * Shows how many words a daily goal makes in 30 days, as a number beside a row of rising bars. The
 * bars illustrate the goal and do not stand for days; each eases to its new height when the goal
 * changes. The card is presented as one image with a single label.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { glassCard } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useEased } from '../useEased';

/**
 * These are React keys and also shares of the height: bar 4 of 8 gets half the rise.
 */
const BARS = [1, 2, 3, 4, 5, 6, 7, 8];
const DAYS = 30;

/**
 * A component of its own because each bar needs its own useEased, and hooks may not be called
 * inside a map.
 */
function RhythmBar({ height }: { height: number }) {
  const { colors } = useAppTheme();
  const eased = useEased(height);
  return (
    <Animated.View style={{ width: 6, borderRadius: 3, height: eased, backgroundColor: colors.accent }} />
  );
}

/** How many words a daily goal makes in a month. */
export function RhythmCard({ goal }: { goal: number }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  // A goal of 20 gives 600.
  const count = goal * DAYS;
  const label = t('onboarding.tour.rhythmLabel');
  return (
    <View
      accessible
      role="img"
      aria-label={`${label} ${t('onboarding.tour.rhythmValue', { count })}`}
      style={[styles.card, glassCard(colors)]}
    >
      <View style={{ flex: 1, gap: 4 }}>
        <Text style={{ fontSize: 12, fontFamily: fonts.ui, color: colors.ink3 }}>{label}</Text>
        <Text style={{ fontSize: 14, fontFamily: fonts.uiMedium, color: colors.ink }}>
          {t('onboarding.tour.rhythmPrefix')}{' '}
          <Text style={{ fontSize: 20, fontFamily: fonts.latinBold, color: colors.accentInk }}>{count}</Text>{' '}
          {t('onboarding.tour.rhythmSuffix')}
        </Text>
      </View>
      <View style={styles.bars}>
        {BARS.map((bar) => (
          <RhythmBar key={bar} height={6 + (bar / BARS.length) * (goal / 50) * 30} />
        ))}
      </View>
    </View>
  );
}

/**
 * The box is as high as the last bar at a goal of 50: 6 + 8/8 * 50/50 * 30 = 36. At a goal of 10
 * the bars run from 6.75 to 12.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  bars: { height: 36, flexDirection: 'row', alignItems: 'flex-end', gap: 3 },
});
