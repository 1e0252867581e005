/*
 * Draws the rule of a lesson in one of two ways, chosen by `isSentences`. Either the text is cut
 * into sentences with a dot before each, or `parseSpecialtyRule` turns it into lines that
 * `RuleLine` draws as a heading, a caption or a formula. Both ways put their text through
 * `ExplainedText`.
 */
import { StyleSheet, View } from 'react-native';
import { parseSpecialtyRule, type SpecialtyRuleLine } from '../../../courses/specialty/rule';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { ArrowRight } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExplainedText } from '../../../words/lookup/ExplainedText';
import type { Accent } from './SpecialtyRunner';

interface Props {
  rule: string;
  /** Shown sentence by sentence, not as formulas. */
  isSentences: boolean;
  accent: Accent;
}

/**
 * Cuts at line breaks and at the Chinese full stop, which is itself removed. The filter drops the
 * empty piece that a closing stop leaves: "A。B。" splits into A, B and an empty string, and two
 * sentences remain.
 */
const sentencesOf = (rule: string) =>
  rule
    .split(/[\n。]/)
    .map((sentence) => sentence.trim())
    .filter(Boolean);

export function RuleCard({ rule, isSentences, accent }: Props) {
  const { colors } = useAppTheme();
  return (
    <LessonCard color={accent.fill}>
      {isSentences
        ? sentencesOf(rule).map((sentence) => (
            <View key={sentence} style={styles.sentence}>
              <View style={[styles.dot, { backgroundColor: accent.fill }]} />
              <ExplainedText style={[styles.text, styles.grow, { color: colors.ink }]}>
                {sentence}
              </ExplainedText>
            </View>
          ))
        : parseSpecialtyRule(rule).map((line, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two lines of a rule may be alike
            <RuleLine key={i} line={line} accent={accent} />
          ))}
    </LessonCard>
  );
}

function RuleLine({ line, accent }: { line: SpecialtyRuleLine; accent: Accent }) {
  const { colors } = useAppTheme();
  // Headings and captions return early, so what is left below is a line with `left` and `right`.
  if (line.kind === 'heading')
    return <ExplainedText style={[styles.heading, { color: accent.ink }]}>{line.text}</ExplainedText>;
  if (line.kind === 'caption')
    return <ExplainedText style={[styles.text, { color: colors.ink2 }]}>{line.text}</ExplainedText>;
  return (
    <View style={[styles.formula, { backgroundColor: tint(accent.fill, '17') }]}>
      <ExplainedText style={[styles.part, styles.left, { color: colors.ink }]}>{line.left}</ExplainedText>
      <ArrowRight size={15} strokeWidth={2.4} color={accent.ink} />
      <ExplainedText style={[styles.part, styles.grow, { color: accent.ink }]}>{line.right}</ExplainedText>
    </View>
  );
}

/**
 * The dot is 6 high and a line of text 23, so a top margin of 9, about (23 - 6) / 2, centres it on
 * the first line even when the sentence wraps. `left` is capped at 46% so that a long left side
 * can't push the arrow and the right side out of the row.
 */
const styles = StyleSheet.create({
  sentence: { flexDirection: 'row', gap: 10 },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 9 },
  grow: { flex: 1 },
  text: { fontSize: 15, lineHeight: 23 },
  heading: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  formula: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 12,
  },
  part: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  left: { maxWidth: '46%' },
});
