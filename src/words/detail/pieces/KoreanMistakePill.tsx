import { StyleSheet, View } from 'react-native';
import { X } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { koreanMistakeColor } from '../detailDesign';

export function KoreanMistakePill({ text }: { text: string }) {
  const color = koreanMistakeColor(useAppTheme().isDark);
  return (
    <View style={[styles.pill, { backgroundColor: tint(color, '1A') }]}>
      <X color={color} size={12} strokeWidth={2.6} />
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderRadius: 12,
    paddingHorizontal: 9,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 17 },
});
