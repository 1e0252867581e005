/*
 * Draws a tappable card whose colours show whether it is chosen. It keeps no state, so the parent
 * must answer onPress with a new value of chosen.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  label: string;
  chosen: boolean;
  onPress: () => void;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One of the answers to a question. */
export function ChoiceCard({ label, chosen, onPress, borderRadius = 20, style, children }: Props) {
  const { colors } = useAppTheme();
  // Only colours differ between the two looks; the border keeps its width, so choosing a card does
  // not shift its contents.
  const look = chosen
    ? { backgroundColor: tint(colors.accent, '29'), borderColor: colors.accent }
    : { backgroundColor: colors.glass, borderColor: colors.glassBorderStrong };
  return (
    <Tap
      label={label}
      on={chosen}
      haptic="selection"
      onPress={onPress}
      room={0}
      style={[{ borderRadius, borderWidth: 1.5 }, look, style]}
      pressedStyle={{ opacity: 0.85 }}
    >
      {children}
    </Tap>
  );
}
