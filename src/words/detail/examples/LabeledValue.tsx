import { StyleSheet, View } from 'react-native';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanPill } from '../pieces/KoreanPill';

export function PillLabel({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return <KoreanPill text={text} fg={colors.accentInk} bg={tint(colors.accent, '1F')} />;
}

export function LabeledValue({ k, v }: { k: string; v: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.line}>
      <PillLabel text={k} />
      <Text style={[styles.value, { color: colors.ink }]}>{stripFurigana(v)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flex: 1, fontSize: 14, lineHeight: 21 },
});
