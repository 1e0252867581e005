import { StyleSheet } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { TriangleAlert } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Says what has not worked, beside what it is about. */
export function ExamInlineError({ message }: { message: string }) {
  const { colors } = useAppTheme();
  return (
    <LiveView live="alert" style={[styles.row, { backgroundColor: tint(colors.accent, '14') }]}>
      <TriangleAlert size={15} strokeWidth={2.2} color={colors.accentInk} />
      <AcademyText style={[styles.text, { color: colors.accentInk }]}>{message}</AcademyText>
    </LiveView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 11, borderRadius: 12 },
  text: { flex: 1, fontSize: 12.5, lineHeight: 18, fontWeight: '600' },
});
