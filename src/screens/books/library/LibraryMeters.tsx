import { StyleSheet, View } from 'react-native';
import type { LibraryCounts } from '../../../core/records/library';
import { useLibraryDesign } from './libraryDesign';
import { LIBRARY_STATES, stateCount } from './libraryRules';

/** Five cells, as many of them filled as the memory is strong. */
export function LibraryStrengthMeter({ strength, color }: { strength: number; color: string }) {
  const { emptyCell } = useLibraryDesign();
  return (
    <View aria-hidden style={styles.meter}>
      {[0, 1, 2, 3, 4].map((cell) => (
        <View key={cell} style={[styles.cell, { backgroundColor: cell < strength ? color : emptyCell }]} />
      ))}
    </View>
  );
}

export function LibraryProgress({
  percent,
  color,
  height = 4,
}: {
  percent: number;
  color: string;
  height?: number;
}) {
  const { nested } = useLibraryDesign();
  const width = `${Math.min(100, Math.max(0, percent))}%` as const;
  return (
    <View style={[styles.track, { height, borderRadius: height / 2, backgroundColor: nested }]}>
      <View style={{ width, height, borderRadius: height / 2, backgroundColor: color }} />
    </View>
  );
}

/** How many words are in which state, side by side. */
export function LibraryStateBar({ counts, height = 8 }: { counts: LibraryCounts; height?: number }) {
  const { nested, stateColor } = useLibraryDesign();
  const whole = Math.max(1, counts.learned);
  return (
    <View style={[styles.track, styles.parts, { height, borderRadius: height / 2, backgroundColor: nested }]}>
      {LIBRARY_STATES.map((state) => {
        const count = stateCount(counts, state);
        return (
          count > 0 && (
            <View
              key={state}
              style={{
                flexGrow: 0,
                flexShrink: 0,
                flexBasis: `${(count / whole) * 100}%`,
                minWidth: 3,
                backgroundColor: stateColor[state],
              }}
            />
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  meter: { flexDirection: 'row', gap: 2 },
  cell: { width: 9, height: 4, borderRadius: 2 },
  track: { width: '100%', overflow: 'hidden' },
  parts: { flexDirection: 'row', gap: 2 },
});
