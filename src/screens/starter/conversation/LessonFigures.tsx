import { useUiLocale } from '../../../i18n/uiLocale';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { FigureRow } from '../lesson/FigureRow';
import type { StepProps } from './AdvancedRunner';

/** How much there was in the lesson. */
export function LessonFigures({ lesson, skin, course, conversation, atom }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <FigureRow
      figures={[
        [t('adv.coreAtom', { atom }), lesson.studyItems.length, colors.greenInk],
        [t('adv.metricListen'), conversation.questions.length, colors.greenInk],
        course.lang === 'kr'
          ? [t('adv.short.grammar'), lesson.grammarExamples.length, colors.greenInk]
          : [t('adv.short.follow'), skin.dialogue.length, colors.greenInk],
      ]}
    />
  );
}
