import { useUiLocale } from '../../../i18n/uiLocale';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { FigureRow } from '../lesson/FigureRow';
import type { StepProps } from './AdvancedRunner';

/** How much there was in the lesson: first what the learner went through, then what was learned. */
export function LessonFigures({ lesson, skin, course, conversation, atom }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { questions, isCompleted } = conversation;
  return (
    <FigureRow
      figures={[
        isCompleted
          ? [t('adv.coreAtom', { atom }), lesson.studyItems.length, colors.greenInk]
          : [t('adv.metricScene'), 1, colors.greenInk],
        [t(isCompleted ? 'adv.metricListen' : 'adv.short.listen'), questions.length, colors.greenInk],
        course.lang === 'kr'
          ? [t('adv.short.grammar'), lesson.grammarExamples.length, colors.greenInk]
          : [t('adv.short.follow'), skin.dialogue.length, colors.greenInk],
      ]}
    />
  );
}
