import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StarterLessonCoach } from '../../../lessons/coach/StarterLessonCoach';
import { LearningText } from '../../../lessons/kit/LearningText';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StepProps } from './AdvancedRunner';
import { LessonFigures } from './LessonFigures';

/** What the learner takes along. */
export function RecapStep(props: StepProps) {
  const { lesson, guidance } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <>
      <View style={[styles.panel, { backgroundColor: colors.greenSoft }]}>
        <AcademyText style={[styles.label, { color: colors.greenInk }]}>{t('adv.recapReady')}</AcademyText>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{lesson.title}</AcademyText>
        {lesson.grammarPoint && (
          <AcademyText style={[styles.text, { color: colors.ink2 }]}>
            {lesson.grammarPoint.pattern}
          </AcademyText>
        )}
      </View>
      <LessonFigures {...props} />
      <AcademyText role="heading" style={[styles.label, { color: colors.ink3 }]}>
        {t('adv.takeaway')}
      </AcademyText>
      <LearningText style={styles.words}>
        {lesson.studyItems.map(({ front }) => front).join(' · ')}
      </LearningText>
      {guidance && (
        <AcademyText style={[styles.text, { color: colors.ink2 }]}>{guidance.completionCopy}</AcademyText>
      )}
      {!props.conversation.steps.includes('follow') && (
        <StarterLessonCoach guide={lesson.coach} mode="personal" />
      )}
      <StarterLessonCoach guide={lesson.coach} mode="recall" />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 16, gap: 4, borderRadius: 18 },
  label: { fontSize: 13, lineHeight: 19, fontWeight: '800' },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '900' },
  text: { fontSize: 15, lineHeight: 23 },
  words: { fontSize: 17, lineHeight: 27, fontWeight: '700' },
});
