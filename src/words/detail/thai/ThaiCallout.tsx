import { StyleSheet, View } from 'react-native';
import type { Icon } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  kind: 'amber' | 'green';
  icon: Icon;
  title: string;
  text: string;
}

export function ThaiCallout({ kind, icon: Drawing, title, text }: Props) {
  const { colors } = useAppTheme();
  const [ink, wash] =
    kind === 'amber' ? [colors.amberInk, colors.amber] : ([colors.accentInk, colors.accent] as const);
  return (
    <View style={[styles.callout, { backgroundColor: tint(wash, '1F') }]}>
      <View style={styles.head}>
        <Drawing color={ink} size={14} strokeWidth={2.2} />
        <Text style={[styles.title, { color: ink }]}>{title}</Text>
      </View>
      <Text style={[styles.text, { color: colors.ink2 }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  callout: { borderRadius: 14, paddingHorizontal: 14, paddingVertical: 11, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  text: { fontSize: 13, lineHeight: 21 },
});
