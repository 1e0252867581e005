import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import type { Icon } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamLoadingCard } from './ExamLoadingCard';
import { ExamProminentButton } from './ExamProminentButton';
import { StableCard } from './StableCard';

interface Props {
  icon: Icon;
  title: string;
  message?: string;
  /** Shows the title alone, as what is being waited for. */
  loading?: boolean;
  action?: string;
  onAction?: () => void;
}

/** Shown where there is nothing to answer, with the reason. */
export function ExamParityStatus(props: Props) {
  const { icon: Mark, title, message, loading = false, action, onAction } = props;
  const { colors } = useAppTheme();
  if (loading) return <ExamLoadingCard label={title} minHeight={178} />;
  return (
    <StableCard tintColor={colors.accent} cornerRadius={19} style={styles.card}>
      <View style={[styles.mark, { backgroundColor: tint(colors.accent, '1f') }]}>
        <Mark size={20} strokeWidth={2.1} color={colors.accentInk} />
      </View>
      <LiveView live="status" style={styles.words}>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{title}</AcademyText>
        {message ? (
          <AcademyText style={[styles.message, { color: colors.ink3 }]}>{message}</AcademyText>
        ) : null}
      </LiveView>
      {action && onAction && <ExamProminentButton label={action} enabled height={37} onPress={onAction} />}
    </StableCard>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 9, padding: 20 },
  mark: { width: 46, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
  words: { alignItems: 'center', gap: 9 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800', textAlign: 'center' },
  message: { fontSize: 12.5, lineHeight: 19, textAlign: 'center' },
});
