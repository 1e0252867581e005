/*
 * Draws a task with its prompt, a model answer that opens and closes, and a checklist to tick. The
 * ticks and the open model answer live in the run, not here, so they outlast leaving the step and
 * coming back. Nothing judges the learner's own work: the ticks count towards passing, while
 * opening the model answer has no effect on it.
 */
import { StyleSheet, View } from 'react-native';
import type { AcademyLesson } from '../../../courses/academyLessons';
import { SentenceSpeakButton } from '../../../lessons/kit/SentenceSpeakButton';
import { AcademyText } from '../../../ui/AcademyText';
import { Check } from '../../../ui/icons';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { type LessonRun, tick } from './lessonRun';

interface Props {
  task: NonNullable<AcademyLesson['practice']>;
  language: string;
  title?: string;
  /**
   * Optional, as in the texts it comes from; without it the toggle has an empty label.
   */
  modelLabel?: string;
  /**
   * Handlers copy this run and change one part of it, so the caller must pass the newest one or
   * earlier changes are lost.
   */
  run: LessonRun;
  onChange(run: LessonRun): void;
}

/** Something to say or write oneself. Learners check it against a list and a model answer. */
export function LessonTask({ task, language, title, modelLabel = '', run, onChange }: Props) {
  const { colors, fonts } = useAppTheme();
  // The model answer is marked with `language`, which also goes to the speak button, so text and
  // sound agree. Checklist items are keyed by their text, which must therefore differ within a
  // task.
  return (
    <View style={[academyCard(colors), styles.card]}>
      <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
        {title}
      </AcademyText>
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>{task.prompt}</AcademyText>
      <Tap
        label={modelLabel}
        expanded={run.showsModel}
        onPress={() => onChange({ ...run, showsModel: !run.showsModel })}
        style={styles.toggle}
      >
        <AcademyText style={[styles.toggleText, { color: colors.accent }]}>{modelLabel}</AcademyText>
      </Tap>
      {run.showsModel && (
        <View style={[styles.model, { backgroundColor: colors.surfaceSoft }]}>
          <Text
            selectable
            lang={language}
            style={[styles.modelText, { color: colors.ink, fontFamily: fonts.content }]}
          >
            {task.modelAnswer}
          </Text>
          <SentenceSpeakButton text={task.modelAnswer} lang={language} color={colors.accent} />
        </View>
      )}
      {task.checklist.map((item, i) => {
        // Ticks are stored as positions, not texts. With `ticked` at [1, 0], items 0 and 1 show as
        // checked, and pressing item 1 leaves [0]. `tick` adds or removes, so a position is not
        // listed twice, which lets the pass check compare lengths alone.
        const isTicked = run.ticked.includes(i);
        return (
          <Tap
            key={item}
            role="checkbox"
            label={item}
            on={isTicked}
            haptic="selection"
            onPress={() => onChange(tick(run, i))}
            style={[
              styles.item,
              { borderColor: isTicked ? colors.green : colors.line },
              isTicked && { backgroundColor: tint(colors.green, '14') },
            ]}
          >
            <View
              style={[
                styles.box,
                { borderColor: colors.ink3 },
                isTicked && { borderColor: colors.green, backgroundColor: colors.green },
              ]}
            >
              {isTicked && <Check size={15} strokeWidth={3} color={colors.onAccent} />}
            </View>
            <AcademyText style={[styles.text, styles.fill, { color: colors.ink }]}>{item}</AcademyText>
          </Tap>
        );
      })}
    </View>
  );
}

/**
 * An item's border has the same width in both states, so ticking changes colours without shifting
 * the list. `fill` gives the text the width left beside the box, so long items wrap.
 */
const styles = StyleSheet.create({
  card: { padding: 14, gap: 10 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '800' },
  text: { fontSize: 15, lineHeight: 22 },
  fill: { flex: 1 },
  toggle: { minHeight: 40, justifyContent: 'center', alignSelf: 'flex-start' },
  toggleText: { fontSize: 14, fontWeight: '800' },
  model: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: 14 },
  modelText: { flex: 1, fontSize: 16, lineHeight: 25 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 14,
    borderWidth: hairline * 2,
  },
  box: {
    width: 22,
    height: 22,
    borderRadius: 6,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
