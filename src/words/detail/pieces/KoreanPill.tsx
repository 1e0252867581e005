import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/Text';

interface Props {
  text: string;
  fg: string;
  bg: string;
  height?: number;
  fontSize?: number;
  borderColor?: string;
}

export function KoreanPill({ text, fg, bg, height = 18, fontSize = 10, borderColor }: Props) {
  const border = borderColor ? { borderWidth: 1, borderColor } : null;
  return (
    <View style={[styles.pill, { height, borderRadius: height / 2, backgroundColor: bg }, border]}>
      <Text numberOfLines={1} style={[styles.text, { color: fg, fontSize, lineHeight: fontSize * 1.4 }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 7,
    justifyContent: 'center',
    flexShrink: 0,
    maxWidth: '100%',
  },
  text: { fontWeight: '700' },
});
