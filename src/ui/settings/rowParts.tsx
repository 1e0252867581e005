import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';
import { AppListMetrics } from './AppListMetrics';

export interface RowCopyProps {
  title: string;
  detail?: string;
  color: string;
}

/** Title and detail line; they take the width that the rest of the row leaves. */
export function RowCopy({ title, detail, color }: RowCopyProps) {
  const { colors } = useAppTheme();
  return (
    <View style={rowStyles.copy}>
      <Text style={[rowStyles.title, { color }]}>{title}</Text>
      {detail ? (
        <Text numberOfLines={1} style={[rowStyles.detail, { color: colors.ink3 }]}>
          {detail}
        </Text>
      ) : null}
    </View>
  );
}

export function RowValue({ value, color }: { value: string; color: string }) {
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} style={[rowStyles.value, { color }]}>
      {value}
    </Text>
  );
}

export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 11,
    minHeight: AppListMetrics.rowHeight,
    paddingVertical: 6,
    paddingHorizontal: AppListMetrics.rowInset,
  },
  dimmed: { opacity: 0.45 },
  copy: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 14, fontWeight: '700', flexShrink: 1 },
  detail: { fontSize: 11 },
  value: { fontSize: 13, fontWeight: '500', maxWidth: '50%' },
});
