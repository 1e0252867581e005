import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** A white card of the lesson pages. */
export function TeachCard({ outline, children }: { outline?: string; children: ReactNode }) {
  const { colors } = useAppTheme();
  return (
    <View
      style={[
        academyCard(colors),
        styles.card,
        outline !== undefined && { borderColor: outline, borderWidth: 1.5 },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, gap: 12 } });
