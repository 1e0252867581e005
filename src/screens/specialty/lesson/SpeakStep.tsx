/*
 * Lets the learner repeat the lesson's examples and mark each one as said. A mark is kept in
 * `run.shadowed`, which belongs to the runner and is changed through `onChange`, so it outlasts
 * this view when the learner steps back. When all examples are marked, the recall question of the
 * guide appears below them. Lessons without a guide show just the examples.
 */
import { StyleSheet, View } from 'react-native';
import { reportSticker, stickerEventKey } from '../../../core/queries/stickerEvents';
import { silently } from '../../../core/sound/soundAlert';
import type { SpecialtyExample } from '../../../courses/specialty/lesson';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { StepIntro } from '../../../lessons/runner/StepIntro';
import { AcademyText } from '../../../ui/AcademyText';
import { AudioLines, CircleCheck } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExplainedText } from '../../../words/lookup/ExplainedText';
import { AudioButton } from './AudioButton';
import { ExampleLine, ExampleReading } from './ExampleParts';
import { SpecialtyGuide } from './SpecialtyGuide';
import type { StepProps } from './SpecialtyRunner';
import { isSpoken } from './specialtyRun';

/** Every example is said aloud, then one of the learner's own. */
export function SpeakStep({ lesson, accent, player, run, onChange }: StepProps) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const { guide } = lesson;
  // Marks the example on the first tap and plays it on every tap. A mark can't be taken back here.
  const shadow = ({ id, korean }: SpecialtyExample) => {
    // Keeps each id in the list once and reports the sticker event only for the first mark in this
    // run. Later taps fall through to the sound.
    if (!run.shadowed.includes(id)) {
      // `void` because nothing waits for the report: the mark is set whether or not it succeeds.
      void reportSticker('speak', stickerEventKey('specialty', lesson.id, id));
      onChange({ ...run, shadowed: [...run.shadowed, id] });
    }
    // Comes after the mark, so the example counts even if the voice can't be heard.
    player.play(korean, silently);
  };
  // The hint comes first and without a number, then the questions count from 1, as `i` starts at
  // 0. The recall card uses the same `isSpoken` check that opens the footer button in this step,
  // so both appear ready at the same tap. With no examples that check is true at once.
  return (
    <>
      <StepIntro
        icon={AudioLines}
        title={t('academy.specialty.step.speak')}
        text={t('academy.specialty.shadowHint')}
        accent={accent}
      />
      {guide && (
        <SpecialtyGuide
          title={t('academy.guide.personalTitle')}
          text={guide.personalTask}
          openLabel={t('academy.guide.showHint')}
          lines={[guide.hint, ...guide.selfCheck.map((question, i) => `${i + 1}. ${question}`)]}
          accent={accent}
        />
      )}
      {lesson.examples.map((example, i) => {
        // Derived from the run on each render, so the mark needs no state of its own.
        const isDone = run.shadowed.includes(example.id);
        const Mark = isDone ? CircleCheck : AudioLines;
        // In a usage course the accent is already olive, so there only the icon and the label show
        // that the example is done. In a sound course the colour changes from blue too.
        const look = isDone ? { fill: colors.olive, ink: colors.oliveInk } : accent;
        return (
          <LessonCard key={example.id}>
            <AcademyText style={[styles.label, { color: accent.ink }]}>
              {t('academy.specialty.shadowN', { n: i + 1 })}
            </AcademyText>
            <View style={styles.texts}>
              <ExampleLine example={example} />
              {example.reading && (
                <ExampleReading
                  example={example}
                  style={[styles.reading, { color: colors.ink3, fontFamily: fonts.content }]}
                />
              )}
              <AcademyText style={[styles.text, { color: colors.ink2 }]}>{example.translation}</AcademyText>
              {example.note && (
                <ExplainedText style={[styles.note, { color: colors.ink3 }]}>{example.note}</ExplainedText>
              )}
            </View>
            <View style={styles.row}>
              <AudioButton
                text={example.korean}
                label={t('academy.specialty.listenOriginal')}
                accent={accent}
                onPress={player.play}
              />
              <Tap
                haptic="selection"
                room={4}
                onPress={() => shadow(example)}
                style={[styles.done, { backgroundColor: tint(look.fill, '1f') }]}
              >
                <Mark size={17} strokeWidth={2.3} color={look.ink} />
                <Text style={[styles.button, { color: look.ink }]}>
                  {t(isDone ? 'academy.specialty.shadowed' : 'academy.specialty.iShadowed')}
                </Text>
              </Tap>
            </View>
          </LessonCard>
        );
      })}
      {guide && isSpoken(lesson, run) && (
        <SpecialtyGuide
          title={t('academy.guide.recallTitle')}
          text={guide.recallQuestion}
          openLabel={t('academy.guide.checkRecall')}
          lines={[guide.recallAnswer]}
          accent={accent}
        />
      )}
    </>
  );
}

/**
 * `flexWrap` lets the second button move to a new line when the two labels don't fit side by side.
 */
const styles = StyleSheet.create({
  label: { fontSize: 13, lineHeight: 18, fontWeight: '800' },
  texts: { gap: 2 },
  reading: { fontSize: 14, lineHeight: 20 },
  text: { fontSize: 14, lineHeight: 21 },
  note: { fontSize: 13, lineHeight: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  done: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  button: { fontSize: 13, fontWeight: '700' },
});
