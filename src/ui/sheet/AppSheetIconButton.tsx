import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { controlPressed } from '../styleHelpers';
import { Tap } from '../Tap';
import { useSheetColors } from './sheetPalette';

export interface AppSheetIconButtonProps {
  accessibilityLabel: string;
  onPress: () => void;
  children: ReactNode;
}

export function AppSheetIconButton({ accessibilityLabel, onPress, children }: AppSheetIconButtonProps) {
  const { nested } = useSheetColors();
  return (
    <Tap
      label={accessibilityLabel}
      room={8}
      onPress={onPress}
      style={[styles.circle, { backgroundColor: nested }]}
      pressedStyle={controlPressed}
    >
      {children}
    </Tap>
  );
}

const styles = StyleSheet.create({
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
