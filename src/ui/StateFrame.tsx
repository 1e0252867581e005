import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Live } from '../platform/liveRegion';
import { LiveView } from './LiveView';
import { Surface } from './Surface';
import { Text } from './Text';
import { spacing } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

/** Where the panel stands, for what belongs to it: a wide window is wider. */
export const STATE_COLUMN = { width: '100%', maxWidth: 460, alignSelf: 'center' } as const;

/** The panel that stands in for data: still loading, none there, or failed. */
export const StateFrame = ({ children }: { children: ReactNode }) => (
  <Surface tone="strong" style={styles.frame}>
    {children}
  </Surface>
);

/** Announces the state, because the last one was announced too. */
export function StateWords({ title, note }: { title: string; note?: string }) {
  const { colors } = useAppTheme();
  return (
    <LiveView live="status" style={styles.words}>
      <Text style={[styles.title, { color: colors.ink }]}>{title}</Text>
      {note ? <StateNote>{note}</StateNote> : null}
    </LiveView>
  );
}

export function StateNote({ live, children }: { live?: Live; children: string }) {
  const { colors } = useAppTheme();
  return (
    <Text live={live} style={[styles.note, { color: colors.ink3 }]}>
      {children}
    </Text>
  );
}

export const StateAction = ({ children }: { children: ReactNode }) => (
  <View style={styles.action}>{children}</View>
);

const styles = StyleSheet.create({
  frame: {
    ...STATE_COLUMN,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    paddingVertical: 28,
    paddingHorizontal: 18,
  },
  // As wide as the panel: a share of its own width would break the shortest note.
  words: { alignSelf: 'stretch', alignItems: 'center', gap: spacing.sm },
  title: { fontSize: 17, fontWeight: '800', textAlign: 'center' },
  note: { fontSize: 13, lineHeight: 20, textAlign: 'center', maxWidth: '85%' },
  action: { minWidth: 120, marginTop: spacing.md },
});
