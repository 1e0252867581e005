import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentCardShadow } from '../../../ui/styleHelpers';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  children: ReactNode;
  /** The card that a page begins with. */
  hero?: boolean;
  /** False for rows that reach from edge to edge. */
  padded?: boolean;
}

export function GrowthCard({ children, hero = true, padded = true }: Props) {
  const { colors } = useAppTheme();
  return (
    <View
      style={[
        styles.card,
        contentCardShadow(),
        {
          backgroundColor: colors.paper,
          borderColor: colors.line,
          borderRadius: hero ? radius.heroCard : radius.contentCard,
        },
        padded && styles.padded,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: hairline, overflow: 'hidden' },
  padded: { padding: 16, gap: 14 },
});
