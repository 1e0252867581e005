import { StyleSheet } from 'react-native';
import { CircleCheck, TriangleAlert } from '../icons';
import { LiveView } from '../LiveView';
import { tint } from '../styleHelpers';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';

export interface AppNoticeStripProps {
  message: string;
  isError?: boolean;
}

export function AppNoticeStrip({ message, isError = false }: AppNoticeStripProps) {
  const { colors } = useAppTheme();
  const color = isError ? colors.amber : colors.green;
  const Icon = isError ? TriangleAlert : CircleCheck;
  return (
    <LiveView live="status" style={[styles.strip, { backgroundColor: tint(color, '1a') }]}>
      <Icon color={color} size={14} strokeWidth={2.4} />
      <Text style={[styles.message, { color: colors.ink2 }]}>{message}</Text>
    </LiveView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 12,
  },
  message: { flex: 1, fontSize: 12, fontWeight: '500' },
});
