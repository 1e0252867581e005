import { StyleSheet } from 'react-native';

/** What the bars at the top of a page have in common. */
export const topBar = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 54,
    paddingHorizontal: 18,
    paddingTop: 4,
  },
  fill: { flex: 1, minWidth: 0 },
  left: { minWidth: 30, alignItems: 'flex-start' },
  right: { minWidth: 30, alignItems: 'flex-end' },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // A single line is cut at its box, and the tail of a "g" reaches out of a tight line.
  tight: { paddingBottom: 3, marginBottom: -3 },
  note: { fontSize: 10.5, lineHeight: 14, fontWeight: '600' },
});
