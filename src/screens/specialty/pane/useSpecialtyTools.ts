import { isSoundSystemKind, type SpecialtyKind } from '../../../courses/specialty/kinds';
import { useUiLocale } from '../../../i18n/uiLocale';
import type { AcademyCourseTool } from '../../../lessons/kit/course/courseRecords';
import { AudioLines, Headphones, History, MessagesSquare, Play, Users } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { CoursePlace } from './coursePlace';

export function useSpecialtyTools(
  kind: SpecialtyKind,
  place: CoursePlace,
  open: (lessonId?: string) => void,
): AcademyCourseTool[] {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const isSound = isSoundSystemKind(kind);
  return [
    {
      key: 'review',
      icon: History,
      label: t('academy.course.review'),
      color: colors.amber,
      onPress: () => open(place.latest),
    },
    {
      key: 'rules',
      icon: isSound ? AudioLines : MessagesSquare,
      label: t(isSound ? 'academy.specialty.rules' : 'academy.specialty.usage'),
      color: colors.blue,
      onPress: () => open(place.first),
    },
    {
      key: 'listen',
      icon: isSound ? Headphones : Users,
      label: t(isSound ? 'academy.specialty.listen' : 'academy.specialty.scene'),
      color: colors.olive,
      onPress: () => open(place.training),
    },
    {
      key: 'continue',
      icon: Play,
      filled: true,
      label: t('common.continue'),
      color: colors.green,
      onPress: () => open(place.current),
    },
  ];
}
