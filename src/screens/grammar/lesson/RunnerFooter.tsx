import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check, ChevronLeft, ChevronRight } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { type GrammarRun, STEPS } from './grammarRun';

interface Props {
  run: GrammarRun;
  canGoOn: boolean;
  onPrevious(): void;
  onContinue(): void;
  onFinish(): void;
  onClose(): void;
}

/** Back and on through the steps, and out of the finished lesson. */
export function RunnerFooter({ run, canGoOn, onPrevious, onContinue, onFinish, onClose }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isFirst = run.step === STEPS[0];
  const isLast = run.step === STEPS.at(-1);
  const isOpen = run.completed || canGoOn;
  const label = run.completed ? t('krGrammar.backRoute') : t(isLast ? 'krGrammar.finish' : 'common.continue');
  const Mark = isLast ? Check : ChevronRight;
  const ink = isOpen ? colors.onAccent : colors.inkFaint;
  return (
    <View style={styles.row}>
      {!run.completed && (
        <Tap
          haptic="selection"
          label={t('common.previous')}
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
        disabled={!isOpen}
        onPress={run.completed ? onClose : isLast ? onFinish : onContinue}
        style={[styles.main, { backgroundColor: isOpen ? colors.accent : colors.surfaceSoft }]}
      >
        <Text style={[styles.label, { color: ink }]}>{label}</Text>
        {!run.completed && <Mark size={18} strokeWidth={2.6} color={ink} />}
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  previous: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  main: {
    flex: 1,
    flexDirection: 'row',
    gap: 6,
    minHeight: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 16, fontWeight: '800' },
});
