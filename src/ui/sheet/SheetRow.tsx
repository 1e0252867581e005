import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';

export interface RowTextProps {
  title?: string;
  subtitle?: string;
  lines?: number;
}

export function RowText({ title, subtitle, lines }: RowTextProps) {
  const { colors } = useAppTheme();
  return (
    <View style={rowStyles.text}>
      {title ? (
        <Text numberOfLines={lines} style={[rowStyles.title, { color: colors.ink }]}>
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text numberOfLines={lines} style={[rowStyles.subtitle, { color: colors.ink3 }]}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 12,
  },
  dimmed: { opacity: 0.45 },
  text: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 13, fontWeight: '700' },
  subtitle: { fontSize: 11, lineHeight: 16, fontWeight: '500' },
});
