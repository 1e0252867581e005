/*
 * Lays out what there is to read about the pattern: one card with three panels for the rule, the
 * usual mistake and a memory tip, then a card for each example with its audio and its breakdown.
 * It takes only the lesson from the step props, so it neither reads the run nor changes it.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { BookOpen, type Icon, Lightbulb, TriangleAlert } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanExampleBreakdown } from '../KoreanExampleBreakdown';
import { AudioButton } from './AudioButton';
import type { StepProps } from './GrammarRunner';
import { KoreanLine } from './KoreanLine';

/** How the pattern is built, what goes wrong with it, and three sentences taken apart. */
export function RuleStep({ lesson }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // An example is keyed by its sentence, so the examples of one lesson have to differ in their
  // text. The breakdown gets the whole example for its analysis, and the plain `detail` as a
  // fallback.
  return (
    <>
      <LessonCard style={styles.panels}>
        <Panel icon={BookOpen} color={colors.blueInk} title={t('krGrammar.rule')} text={lesson.explanation} />
        <Panel
          icon={TriangleAlert}
          color={colors.redInk}
          title={t('krGrammar.mistake')}
          text={lesson.mistake}
        />
        <Panel icon={Lightbulb} color={colors.amberInk} title={t('krGrammar.memory')} text={lesson.tip} />
      </LessonCard>
      <AcademyText role="heading" style={[styles.heading, { color: colors.ink }]}>
        {t('krGrammar.examples')}
      </AcademyText>
      {lesson.examples.map((example) => (
        <LessonCard key={example.text} style={styles.example}>
          <View style={styles.row}>
            <KoreanLine text={example.text} meaning={example.cn} />
            <AudioButton text={example.text} />
          </View>
          <KoreanExampleBreakdown analysis={example} fallback={example.detail} />
        </LessonCard>
      ))}
    </>
  );
}

interface PanelProps {
  icon: Icon;
  /**
   * Colours the icon and the title alike; the text below them stays in the ink colour.
   */
  color: string;
  title: string;
  text: string;
}

/**
 * `icon` is renamed to Mark because JSX takes a lower-case tag for a built-in element and not for
 * a component held in a variable.
 */
function Panel({ icon: Mark, color, title, text }: PanelProps) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Mark size={17} strokeWidth={2.2} color={color} />
        <AcademyText style={[styles.label, { color }]}>{title}</AcademyText>
      </View>
      <AcademyText style={[styles.text, { color: colors.ink }]}>{text}</AcademyText>
    </View>
  );
}

/**
 * In `row`, KoreanLine has flex 1, so it takes the width that the audio button leaves.
 */
const styles = StyleSheet.create({
  panels: { gap: 16 },
  panel: { gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  label: { fontSize: 13, lineHeight: 18, fontWeight: '800' },
  text: { fontSize: 15, lineHeight: 24 },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '800', marginTop: 4 },
  example: { gap: 2 },
  row: { flexDirection: 'row', gap: 10 },
});
