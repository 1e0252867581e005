import { StyleSheet } from 'react-native';
import { CircleAlert } from '../../ui/icons';
import { LiveView } from '../../ui/LiveView';
import { Text } from '../../ui/Text';
import { useAuthTheme } from './useAuthTheme';

export function AuthErrorText({ message }: { message: string }) {
  const { colors, fonts } = useAuthTheme();
  return (
    <LiveView live="alert" style={styles.row}>
      <CircleAlert size={14} strokeWidth={2.4} color={colors.red} />
      <Text style={[styles.message, { fontFamily: fonts.ui, color: colors.red }]}>{message}</Text>
    </LiveView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  message: { flex: 1, fontSize: 13, lineHeight: 18, fontWeight: '600' },
});
