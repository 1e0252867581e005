import { StyleSheet, View } from 'react-native';
import { Num } from '../../ui/Num';

/** How much waits behind a tool, in the corner of its tile. */
export function ToolBadge({ count, color }: { count: number; color: string }) {
  return (
    <View style={[styles.badge, { backgroundColor: color }]}>
      <Num style={styles.count}>{Math.min(99, count)}</Num>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    minWidth: 18,
    minHeight: 18,
    borderRadius: 9,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { color: '#FFFFFF', fontSize: 11 },
});
