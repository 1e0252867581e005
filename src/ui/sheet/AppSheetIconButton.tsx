import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { controlPressed } from '../styleHelpers';
import { useSheetColors } from './sheetPalette';

export interface AppSheetIconButtonProps {
  accessibilityLabel: string;
  onPress: () => void;
  children: ReactNode;
}

export function AppSheetIconButton({ accessibilityLabel, onPress, children }: AppSheetIconButtonProps) {
  const { nested } = useSheetColors();
  return (
    <Pressable role="button" aria-label={accessibilityLabel} onPress={onPress} style={styles.reach}>
      {({ pressed }) => (
        <View style={[styles.circle, { backgroundColor: nested }, pressed && controlPressed]}>
          {children}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  reach: { margin: -8, padding: 8 },
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
