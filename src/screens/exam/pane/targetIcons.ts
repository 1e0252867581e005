import type { ExamTarget } from '../../../courses/examTargets';
import { BookOpen, GraduationCap, type Icon, ListChecks, Trophy } from '../../../ui/icons';

export const TARGET_ICONS: Record<ExamTarget['icon'], Icon> = {
  list: ListChecks,
  cap: GraduationCap,
  trophy: Trophy,
  book: BookOpen,
};
