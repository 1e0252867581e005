import { useUiLocale } from '../../../i18n/uiLocale';
import { GradientPill } from '../../../ui/GradientPill';
import { ArrowRight, PenLine } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The way on from a written word: to the next one, or to the test after the last. */
export function NextButton({ isLast, onPress }: { isLast: boolean; onPress(): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const Sign = isLast ? PenLine : ArrowRight;
  const sign = <Sign size={17} strokeWidth={2.4} color={colors.onAccent} />;
  return (
    <GradientPill
      label={t(isLast ? 'study.startDictation' : 'study.nextWordShort')}
      accessibilityLabel={t(isLast ? 'study.startDictation' : 'study.nextWord')}
      icon={isLast ? sign : undefined}
      iconRight={isLast ? undefined : sign}
      haptic="medium"
      gradientColors={[colors.accent, colors.accentInk]}
      onPress={onPress}
    />
  );
}
