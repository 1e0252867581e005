/*
 * Builds the four tools of a multilingual section from its `review` and `target` lessons. Each
 * entry first pairs a lesson with the step to open it at, and the last line turns that pair into
 * an `onPress`. Steps count from zero. In an empty section both lessons are undefined, and a press
 * does nothing.
 */
import { useUiLocale } from '../../../i18n/uiLocale';
import type { AcademyCourseTool } from '../../../lessons/kit/course/courseRecords';
import { BookOpen, CircleCheck, History, Play } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { MultilingualSection } from './useMultilingualSection';

/** The four ways to work with a section. */
export function useLessonTools({ review, target, open }: MultilingualSection): AcademyCourseTool[] {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const tools = [
    {
      key: 'review',
      label: t('academy.tool.review'),
      icon: History,
      color: colors.amber,
      lesson: review,
      step: 0,
    },
    {
      key: 'examples',
      label: t('academy.tool.examples'),
      icon: BookOpen,
      color: colors.blue,
      lesson: target,
      step: 1,
    },
    {
      key: 'practice',
      label: t('academy.tool.practice'),
      icon: CircleCheck,
      color: colors.olive,
      lesson: target,
      step: 2,
    },
    {
      key: 'continue',
      label: t('common.continue'),
      icon: Play,
      color: colors.green,
      lesson: target,
      step: 0,
      filled: true,
    },
  ];
  // Takes `lesson` and `step` out of the entry so that the finished tool carries only its
  // `onPress`.
  return tools.map(({ lesson, step, ...tool }) => ({ ...tool, onPress: () => open(lesson?.id, step) }));
}
