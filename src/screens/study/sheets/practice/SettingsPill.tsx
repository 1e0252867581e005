/*
 * Draws a small tappable pill with a sliders icon, whose one label string serves both as the
 * visible text and as the label given to the tap target.
 */
import { StyleSheet } from 'react-native';
import { SlidersHorizontal } from '../../../../ui/icons';
import { useSheetColors } from '../../../../ui/sheet/sheetPalette';
import { controlPressed } from '../../../../ui/styleHelpers';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';

export function SettingsPill({ label, onPress }: { label: string; onPress(): void }) {
  // The sage colours come from a hook, so they are applied inline at render and not in the static
  // styles below.
  const { sageFill, sageInk } = useSheetColors();
  return (
    <Tap
      label={label}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: sageFill }]}
      pressedStyle={controlPressed}
    >
      <SlidersHorizontal size={12} strokeWidth={2.5} color={sageInk} />
      <Text style={[styles.label, { color: sageInk }]}>{label}</Text>
    </Tap>
  );
}

/**
 * A radius of 14 is half the height of 28, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  pill: {
    height: 28,
    borderRadius: 14,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  label: { fontSize: 11.5, fontWeight: '700' },
});
