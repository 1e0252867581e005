/*
 * Draws the card that introduces a step, with its icon, title and subtitle and, if one is given,
 * the grammar pattern. The step's name alone selects the first three, the icon through ICONS and
 * the texts through translation keys built from it.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { AudioLines, BadgeCheck, BookOpen, Grid2x2, Headphones, type Icon, Users } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { KoreanGrammarStep } from './grammarRun';

/**
 * The Record type makes a step without an icon a type error. A new step also needs its texts under
 * krGrammar.step and krGrammar.sub.
 */
const ICONS: Record<KoreanGrammarStep, Icon> = {
  scene: Users,
  rule: BookOpen,
  practice: Grid2x2,
  listening: Headphones,
  shadowing: AudioLines,
  quiz: BadgeCheck,
};

/** What the step is about. */
export function StepIntro({ step, pattern }: { step: KoreanGrammarStep; pattern?: string }) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  // Capitalised so that JSX takes it for a component. For 'quiz' it is BadgeCheck, and the keys
  // below become krGrammar.step.quiz and krGrammar.sub.quiz.
  const Mark = ICONS[step];
  return (
    <LessonCard color={colors.accent} style={styles.card}>
      <View style={[styles.mark, { backgroundColor: tint(colors.accent, '24') }]}>
        <Mark size={22} strokeWidth={2.2} color={colors.accentInk} />
      </View>
      <View style={styles.texts}>
        <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
          {t(`krGrammar.step.${step}`)}
        </AcademyText>
        <AcademyText style={[styles.text, { color: colors.ink2 }]}>{t(`krGrammar.sub.${step}`)}</AcademyText>
        {pattern && (
          <Text style={[styles.pattern, { color: colors.accentInk, fontFamily: fonts.content }]}>
            {pattern}
          </Text>
        )}
      </View>
    </LessonCard>
  );
}

/**
 * `texts` takes the width beside the mark and may shrink, so a long subtitle wraps within the
 * card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: { width: 44, height: 44, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '800' },
  text: { fontSize: 13, lineHeight: 19 },
  pattern: { marginTop: 4, fontSize: 15, lineHeight: 22, fontWeight: '700' },
});
