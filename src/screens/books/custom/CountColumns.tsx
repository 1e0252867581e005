import { StyleSheet, View } from 'react-native';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Num } from '../../../ui/Num';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  counts: { label: MessageKey; value: number | string; accent?: boolean }[];
}

/** Figures side by side, each over its name. */
export function CountColumns({ counts }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      {counts.map(({ label, value, accent }) => (
        <View key={label} style={styles.column}>
          <Num style={[styles.value, { color: accent ? colors.accentInk : colors.ink }]}>{value}</Num>
          <Text numberOfLines={1} style={[styles.label, { color: colors.ink3 }]}>
            {t(label)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, minWidth: 0, gap: 1 },
  value: { fontSize: 19, lineHeight: 25, fontWeight: '800' },
  label: { fontSize: 11.5, lineHeight: 16, fontWeight: '500' },
});
