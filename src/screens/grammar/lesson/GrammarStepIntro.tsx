import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StepIntro } from '../../../lessons/runner/StepIntro';
import { AudioLines, BadgeCheck, BookOpen, Grid2x2, Headphones, type Icon, Users } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { KoreanGrammarStep } from './grammarRun';

const ICONS: Record<KoreanGrammarStep, Icon> = {
  scene: Users,
  rule: BookOpen,
  practice: Grid2x2,
  listening: Headphones,
  shadowing: AudioLines,
  quiz: BadgeCheck,
};

/** What the step is about. */
export function GrammarStepIntro({ step, pattern }: { step: KoreanGrammarStep; pattern?: string }) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <StepIntro
      icon={ICONS[step]}
      title={t(`krGrammar.step.${step}`)}
      text={t(`krGrammar.sub.${step}`)}
      accent={{ fill: colors.accent, ink: colors.accentInk }}
    >
      {pattern && (
        <Text style={[styles.pattern, { color: colors.accentInk, fontFamily: fonts.content }]}>
          {pattern}
        </Text>
      )}
    </StepIntro>
  );
}

const styles = StyleSheet.create({
  pattern: { marginTop: 4, fontSize: 15, lineHeight: 22, fontWeight: '700' },
});
