import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { Spinner } from '../../../ui/Spinner';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StableCard } from './StableCard';

export function ExamLoadingCard({ label, minHeight = 88 }: { label: string; minHeight?: number }) {
  const { colors } = useAppTheme();
  const bar = { backgroundColor: colors.line };
  return (
    <StableCard cornerRadius={18} style={[styles.card, { minHeight }]}>
      <View style={styles.row}>
        <Spinner silent size="small" color={colors.accent} />
        <AcademyText live="status" numberOfLines={1} style={[styles.label, { color: colors.ink2 }]}>
          {label}
        </AcademyText>
        <Text aria-hidden style={[styles.tag, { color: colors.inkFaint }]}>
          LOADING
        </Text>
      </View>
      <View style={[styles.bar, bar]} />
      <View style={[styles.shortBar, bar]} />
    </StableCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 10, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  label: { flex: 1, fontSize: 13, lineHeight: 19, fontWeight: '600' },
  tag: { fontSize: 9, letterSpacing: 1, fontWeight: '700' },
  bar: { height: 10, borderRadius: 5 },
  shortBar: { width: 148, height: 7, borderRadius: 4 },
});
