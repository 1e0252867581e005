/*
 * Shows each line with its audio and a button by which learners mark it as said. Nothing is
 * recorded or checked here: the tap alone counts. It reports a sticker event and adds the sentence
 * to run.followed, and the next render reads that list to show the line as done.
 */
import { StyleSheet, View } from 'react-native';
import { reportSticker, stickerEventKey } from '../../../core/queries/stickerEvents';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StarterLessonCoach } from '../../../lessons/coach/StarterLessonCoach';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AudioLines, CircleCheck } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';
import type { StepProps } from './GrammarRunner';
import { KoreanLine } from './KoreanLine';
import { QuestionTitle } from './QuestionTitle';

/** Lines to be said aloud after the speaker. */
export function ShadowingStep({ lesson, run, onChange }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // The report is not awaited, so the run is updated without waiting for its outcome. The list is
  // copied and not pushed to, which leaves the former run unchanged.
  const follow = (target: string) => {
    void reportSticker('speak', stickerEventKey('kr-grammar', target));
    onChange({ ...run, followed: [...run.followed, target] });
  };
  const lines = lesson.shadowing.map(({ target, reading, meaning }, i) => {
    // Done lines are known by their text and not by their position, so two equal lines would be
    // marked together. Once a line is in the list its button is disabled, which keeps it from
    // being added or reported again.
    const isDone = run.followed.includes(target);
    const Mark = isDone ? CircleCheck : AudioLines;
    const color = isDone ? colors.oliveInk : colors.accentInk;
    return (
      <LessonCard key={target}>
        <QuestionTitle>{t('krGrammar.shadowN', { n: i + 1 })}</QuestionTitle>
        <KoreanLine text={target} reading={reading} meaning={meaning} />
        <View style={styles.row}>
          <AudioButton text={target} label={t('krGrammar.listenOriginal')} />
          <Tap
            disabled={isDone}
            haptic="selection"
            onPress={() => follow(target)}
            style={[styles.done, { backgroundColor: tint(isDone ? colors.olive : colors.accent, '1f') }]}
          >
            <Mark size={16} strokeWidth={2.3} color={color} />
            <Text style={[styles.label, { color }]}>
              {t(isDone ? 'academy.specialty.shadowed' : 'academy.specialty.iShadowed')}
            </Text>
          </Tap>
        </View>
      </LessonCard>
    );
  });
  // The coach stands below the lines in its 'personal' mode and does not wait until they are done.
  return (
    <>
      {lines}
      <StarterLessonCoach guide={lesson.coach} mode="personal" />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  done: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    borderRadius: 18,
    paddingHorizontal: 14,
  },
  label: { fontSize: 13, fontWeight: '700' },
});
