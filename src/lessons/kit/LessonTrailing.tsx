import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { AcademyText } from '../../ui/AcademyText';
import { Check, Lock } from '../../ui/icons';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  done: boolean;
  locked: boolean;
  current: boolean;
  /** Without it "continue" or "start". */
  actionLabel?: string;
  /** The pill of the current lesson, and of any other open one. */
  accent: string;
  plain: string;
  /** The colour of the text on the pill, if not the theme's. */
  ink?: string;
}

/** What stands at the end of a lesson's row: done wins over locked, and locked over what can be begun. */
export function LessonTrailing({ done, locked, current, actionLabel, accent, plain, ink }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  if (done) {
    return (
      <View style={[styles.check, { backgroundColor: colors.olive }]}>
        <Check size={13} strokeWidth={3} color={colors.onAccent} />
      </View>
    );
  }
  if (locked) return <Lock size={15} color={colors.inkFaint} />;
  return (
    <View style={[styles.pill, { backgroundColor: current ? accent : plain }]}>
      <AcademyText numberOfLines={1} style={[styles.label, { color: ink ?? colors.onAccent }]}>
        {actionLabel ?? t(current ? 'common.continue' : 'common.start')}
      </AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  check: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  pill: { minHeight: 26, borderRadius: 13, paddingHorizontal: 11, justifyContent: 'center' },
  label: { fontSize: 12, lineHeight: 16, fontWeight: '800' },
});
