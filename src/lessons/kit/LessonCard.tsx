import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { academyCard, tint } from '../../ui/styleHelpers';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  /** Washes the card with a colour. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function LessonCard({ color, style, children }: Props) {
  const { colors } = useAppTheme();
  return (
    <View
      style={[
        academyCard(colors),
        styles.card,
        color !== undefined && { backgroundColor: tint(color, '17') },
        style,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: 14, gap: 10 } });
