/*
 * Draws the row at the foot of a lesson: a button back, and a wide one that leads on. It holds no
 * state: the caller passes the run, decides whether going on is allowed, and changes the run in
 * the two callbacks. Once the run is completed the back button is gone and the other takes the
 * full width.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ON_TINT } from '../../../lessons/kit/academyTints';
import { PreviousStepButton } from '../../../lessons/runner/PreviousStepButton';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { LessonRun } from './lessonRun';

interface Props {
  run: LessonRun;
  /** What the button that leads on says. */
  label: string;
  /** Its colour. */
  fill: string;
  /**
   * When false, the leading button is disabled and drops `fill` for the soft surface colour, with
   * a line-coloured border to keep its outline.
   */
  canGoOn: boolean;
  testID?: string;
  /**
   * Cannot be reached after completion. On step 0 the button is still drawn, but is told that it
   * is the first.
   */
  onPrevious(): void;
  onPrimary(): void;
}

/** Back and on through the steps of a lesson. */
export function LessonFooter({ run, label, fill, canGoOn, testID, onPrevious, onPrimary }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={styles.row}>
      {!run.completed && (
        <PreviousStepButton label={t('academy.previousStep')} isFirst={run.step === 0} onPress={onPrevious} />
      )}
      <Tap
        testID={testID}
        haptic="selection"
        label={label}
        disabled={!canGoOn}
        onPress={onPrimary}
        style={[
          styles.primary,
          // On a white page an empty button has no shape of its own.
          canGoOn
            ? { backgroundColor: fill, borderColor: fill }
            : { backgroundColor: colors.surfaceSoft, borderColor: colors.line },
        ]}
      >
        <Text style={[styles.label, { color: canGoOn ? ON_TINT : colors.ink3 }]}>{label}</Text>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  primary: {
    flex: 1,
    minHeight: 48,
    borderRadius: 24,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 16, fontWeight: '800' },
});
