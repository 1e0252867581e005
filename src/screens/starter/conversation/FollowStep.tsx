import { View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StarterLessonCoach } from '../../../lessons/coach/StarterLessonCoach';
import { AcademyText } from '../../../ui/AcademyText';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StepProps } from './AdvancedRunner';
import { SpokenLine } from './SpokenLine';

/** The learner repeats the conversation, line by line. */
export function FollowStep({ lesson, skin, course }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <>
      <AcademyText style={{ fontSize: 14, lineHeight: 21, color: colors.ink2 }}>
        {t('adv.followHint')}
      </AcademyText>
      {skin.dialogue.map(({ speaker, target, reading, meaning }) => (
        <View key={target} style={[academyCard(colors), { padding: 14 }]}>
          <SpokenLine
            speaker={speaker}
            text={target}
            reading={reading}
            meaning={meaning}
            ttsLang={course.ttsLang}
          />
        </View>
      ))}
      <StarterLessonCoach guide={lesson.coach} mode="personal" />
    </>
  );
}
