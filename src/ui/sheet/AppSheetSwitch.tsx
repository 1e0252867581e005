import { StyleSheet, View } from 'react-native';
import { sheetPalette, useSheetColors } from './sheetPalette';

/** The picture of a switch; the row around it takes the taps. */
export function AppSheetSwitch({ on }: { on: boolean }) {
  const { trackOff } = useSheetColors();
  return (
    <View style={[styles.track, { backgroundColor: on ? sheetPalette.sage : trackOff }]}>
      <View style={[styles.knob, { left: on ? 20 : 2 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: 46, height: 28, borderRadius: 14 },
  knob: {
    position: 'absolute',
    top: 2,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 1px 3px rgba(0,0,0,0.2)',
  },
});
