import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { academyContinueTint, ON_TINT } from '../../../lessons/kit/academyTints';
import { ChevronLeft } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LAST_STEP, type LessonRun } from './lessonRun';

interface Props {
  /** Gives the colour of the button that leads on. */
  pane: string;
  run: LessonRun;
  canGoOn: boolean;
  onPrevious(): void;
  onPrimary(): void;
}

/** Back and on through the steps of a lesson. */
export function LessonFooter({ pane, run, canGoOn, onPrevious, onPrimary }: Props) {
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const next = run.step < LAST_STEP ? 'common.continue' : 'academy.completeLesson';
  const label = t(run.completed ? 'academy.backToLessons' : next);
  const isFirst = run.step === 0;
  return (
    <View style={styles.row}>
      {!run.completed && (
        <Tap
          haptic="selection"
          label={t('academy.previousStep')}
          disabled={isFirst}
          onPress={onPrevious}
          style={[styles.previous, { backgroundColor: colors.surfaceSoft }, isFirst && { opacity: 0.4 }]}
        >
          <ChevronLeft size={22} color={colors.ink2} />
        </Tap>
      )}
      <Tap
        haptic="selection"
        label={label}
        disabled={!canGoOn}
        onPress={onPrimary}
        style={[
          styles.primary,
          { backgroundColor: canGoOn ? academyContinueTint(pane, isDark) : colors.surfaceSoft },
        ]}
      >
        <Text style={[styles.label, { color: canGoOn ? ON_TINT : colors.ink3 }]}>{label}</Text>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  previous: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  primary: { flex: 1, minHeight: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 16, fontWeight: '800' },
});
