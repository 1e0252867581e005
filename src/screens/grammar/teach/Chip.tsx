import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { tint } from '../../../ui/styleHelpers';

export const Chip = ({ label, color }: { label: string; color: string }) => (
  <View style={[styles.chip, { backgroundColor: tint(color, '1c') }]}>
    <AcademyText style={[styles.text, { color }]}>{label}</AcademyText>
  </View>
);

const styles = StyleSheet.create({
  chip: { borderRadius: 12, paddingHorizontal: 10, paddingVertical: 3 },
  text: { fontSize: 12, lineHeight: 18, fontWeight: '700' },
});
