import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StarterLessonCoach } from '../../../lessons/coach/StarterLessonCoach';
import { AcademyText } from '../../../ui/AcademyText';
import { AudioLines } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StepProps } from './AdvancedRunner';
import { SpokenLine } from './SpokenLine';

/** The learner repeats the conversation, line by line. */
export function FollowStep({ lesson, skin, course }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <>
      <View style={styles.row}>
        <AudioLines size={16} strokeWidth={2.3} color={colors.accentInk} />
        <AcademyText style={[styles.hint, { color: colors.ink2 }]}>{t('adv.followHint')}</AcademyText>
      </View>
      {skin.dialogue.map(({ speaker, target, reading, meaning }, i) => (
        <View key={target} style={[academyCard(colors), styles.row, styles.card]}>
          <Num
            style={[styles.number, { color: colors.accentInk, backgroundColor: tint(colors.accent, '1a') }]}
          >
            {i + 1}
          </Num>
          <View style={styles.line}>
            <SpokenLine
              speaker={speaker}
              text={target}
              reading={reading}
              meaning={meaning}
              ttsLang={course.ttsLang}
            />
          </View>
        </View>
      ))}
      <StarterLessonCoach guide={lesson.coach} mode="personal" />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hint: { flex: 1, fontSize: 14, lineHeight: 21 },
  card: { padding: 14 },
  number: {
    width: 26,
    lineHeight: 26,
    borderRadius: 13,
    overflow: 'hidden',
    fontSize: 13,
    textAlign: 'center',
  },
  line: { flex: 1, minWidth: 0 },
});
