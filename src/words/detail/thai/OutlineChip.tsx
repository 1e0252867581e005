import { StyleSheet, View } from 'react-native';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';

export const OutlineChip = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.chip, { borderColor: tint(color, '59') }]}>
    <Text numberOfLines={1} style={[styles.text, { color }]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  chip: { borderWidth: 1, borderRadius: 6, paddingHorizontal: 6, height: 19, justifyContent: 'center' },
  text: { fontSize: 11, lineHeight: 15 },
});
