import { StyleSheet } from 'react-native';
import { Num } from './Num';
import { Surface } from './Surface';
import { Text } from './Text';
import { useAppTheme } from './theme/useAppTheme';

interface Props {
  value: string | number;
  label: string;
  hint?: string;
}

export function Metric({ value, label, hint }: Props) {
  const { colors } = useAppTheme();
  return (
    <Surface style={styles.panel}>
      <Num style={styles.value}>{value}</Num>
      <Text style={[styles.label, { color: colors.ink3 }]}>{label}</Text>
      {hint ? <Text style={[styles.hint, { color: colors.inkFaint }]}>{hint}</Text> : null}
    </Surface>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, minWidth: 92, paddingVertical: 10, paddingHorizontal: 11 },
  value: { fontSize: 19, lineHeight: 22, fontWeight: '800', letterSpacing: -0.35 },
  label: { marginTop: 2, fontSize: 10.5, lineHeight: 14, fontWeight: '700' },
  hint: { marginTop: 2, fontSize: 9.5, lineHeight: 13 },
});
