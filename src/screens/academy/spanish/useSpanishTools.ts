/*
 * Gives a Spanish section its four tools, each opening a lesson through the section's own `open`.
 * The caller chooses `learn`: the route passes the first shown lesson, the course the next one.
 * When a lesson is missing its id is undefined, and `open` ignores the press.
 */
import { useUiLocale } from '../../../i18n/uiLocale';
import type { AcademyCourseTool } from '../../../lessons/kit/course/courseRecords';
import { BookOpen, CircleCheck, History, Play } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { SpanishSection } from './useSpanishSection';

/** The four ways to work with a section; `learn` is the lesson to read. */
export function useSpanishTools(
  { review, next, open }: SpanishSection,
  learn: { id: string } | undefined,
): AcademyCourseTool[] {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return [
    {
      key: 'review',
      icon: History,
      label: t('academy.course.review'),
      color: colors.amber,
      onPress: () => open(review?.id),
    },
    {
      key: 'learn',
      icon: BookOpen,
      label: t('academy.step.learn'),
      color: colors.blue,
      onPress: () => open(learn?.id),
    },
    {
      key: 'practice',
      icon: CircleCheck,
      label: t('academy.course.practice'),
      color: colors.olive,
      // Steps count from zero, so 2 is the third step. The other tools give no step and begin at
      // 0.
      onPress: () => open(next?.id, 2),
    },
    {
      key: 'continue',
      icon: Play,
      filled: true,
      label: t('common.continue'),
      color: colors.green,
      onPress: () => open(next?.id),
    },
  ];
}
