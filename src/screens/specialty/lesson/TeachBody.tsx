/*
 * Builds the teaching page of a lesson from top to bottom: guide card, introduction, goals, rule,
 * steps of judgment, examples, tips and pitfall. Parts without content are left out, and
 * `Sections` numbers those that remain. The kind of course decides the headings, whether there is
 * an introduction and how the rule is drawn. The page changes nothing in the run; it only passes
 * the player on for sound.
 */
import { StyleSheet, View } from 'react-native';
import { isSoundSystemKind } from '../../../courses/specialty/kinds';
import { specialtyJudgmentSteps } from '../../../courses/specialty/rule';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { TriangleAlert } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExplainedText } from '../../../words/lookup/ExplainedText';
import { ExampleList } from './ExampleList';
import { GuideCard } from './GuideCard';
import { NumberedList } from './NumberedList';
import { RuleCard } from './RuleCard';
import { Section, Sections } from './Section';
import type { StepProps } from './SpecialtyRunner';

/** What the lesson teaches, from its rule to its examples. */
export function TeachBody({ kind, lesson, accent, player }: StepProps) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  // Chooses between wording about reading and wording about use; the order of the sections is the
  // same for both.
  const isSound = isSoundSystemKind(kind);
  // May be empty, in which case the section is left out below.
  const steps = specialtyJudgmentSteps(lesson);
  // The first question of such a lesson is who speaks to whom, which the card above answers.
  const hasIntroduction = kind !== 'honorific';
  // The guide card stands outside `Sections` and gets no number. `hasIntroduction` is tested twice
  // because each `Section` must be a direct child: a fragment around the first two would be
  // counted as one. The rule is thus number 03 after introduction and goals, 02 if the lesson has
  // no objectives, and 01 in an honorific course, where its text is also shown as sentences rather
  // than formulas.
  return (
    <>
      <GuideCard kind={kind} lesson={lesson} accent={accent} onPlay={player.play} />
      <Sections accent={accent}>
        {hasIntroduction && (
          <Section title={t('academy.specialty.thisLesson')}>
            <LessonCard style={styles.introduction}>
              <Text style={[styles.name, { color: accent.ink, fontFamily: fonts.content }]}>
                {lesson.koreanTitle}
              </Text>
              <ExplainedText style={[styles.text, { color: colors.ink2 }]}>{lesson.summary}</ExplainedText>
            </LessonCard>
          </Section>
        )}
        {hasIntroduction && lesson.objectives.length > 0 && (
          <Section title={t('academy.specialty.youWillLearn')}>
            <NumberedList items={lesson.objectives} accent={accent} />
          </Section>
        )}
        <Section title={t(isSound ? 'academy.specialty.howToRead' : 'academy.specialty.howToSay')}>
          <RuleCard rule={lesson.rule} isSentences={kind === 'honorific'} accent={accent} />
        </Section>
        {steps.length > 0 && (
          <Section title={t(isSound ? 'academy.specialty.howToJudge' : 'academy.specialty.howToUse')}>
            <NumberedList items={steps} accent={accent} />
          </Section>
        )}
        {lesson.examples.length > 0 && (
          <Section title={t('academy.specialty.examples')}>
            <ExampleList kind={kind} examples={lesson.examples} accent={accent} player={player} />
          </Section>
        )}
        {lesson.tips.length > 0 && (
          <Section title={t('academy.specialty.tips')}>
            <NumberedList items={lesson.tips} accent={accent} />
          </Section>
        )}
        {lesson.pitfall && (
          <Section title={t('academy.specialty.careful')}>
            <LessonCard color={colors.red} style={styles.pitfall}>
              <View style={styles.mark}>
                <TriangleAlert size={17} strokeWidth={2.2} color={colors.redInk} />
              </View>
              <ExplainedText style={[styles.text, styles.grow, { color: colors.ink }]}>
                {lesson.pitfall}
              </ExplainedText>
            </LessonCard>
          </Section>
        )}
      </Sections>
    </>
  );
}

const styles = StyleSheet.create({
  introduction: { gap: 4 },
  name: { fontSize: 20, lineHeight: 28, fontWeight: '800' },
  text: { fontSize: 15, lineHeight: 23 },
  pitfall: { flexDirection: 'row', gap: 10 },
  mark: { paddingTop: 3 },
  grow: { flex: 1 },
});
