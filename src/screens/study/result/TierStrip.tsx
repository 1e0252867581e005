import { StyleSheet, View } from 'react-native';
import type { StudyTier } from '../../../core/records/study';
import { mutedRed } from '../../../learning/reviews/tiers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** What a remembered, an unsure and a forgotten word look like on the result page. */
export function useTierTints(): Record<StudyTier, string> {
  const { colors, isDark } = useAppTheme();
  return { good: colors.green, hard: colors.amber, again: mutedRed(isDark) };
}

/** With more words, gaps would leave the pieces no room. */
const MANY = 40;

/** A piece for every word, in the order of the run. */
export function TierStrip({ tiers }: { tiers: StudyTier[] }) {
  const tints = useTierTints();
  const isDense = tiers.length > MANY;
  return (
    <View aria-hidden style={[styles.strip, !isDense && { gap: 3 }]}>
      {tiers.map((tier, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place in the run
        <View key={i} style={[styles.piece, !isDense && styles.round, { backgroundColor: tints[tier] }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', borderRadius: 3.5, overflow: 'hidden' },
  piece: { flex: 1, height: 7 },
  round: { borderRadius: 3.5 },
});
