import type { ExamTarget } from '../../../courses/examTargets';
import { BookOpen, Briefcase, GraduationCap, type Icon, ListChecks, School, Trophy } from '../../../ui/icons';

export const TARGET_ICONS: Record<ExamTarget['icon'], Icon> = {
  list: ListChecks,
  cap: GraduationCap,
  trophy: Trophy,
  book: BookOpen,
};

/** For exams of schools and of work that are to come. @public */
export const RESERVED_FAMILY_ICONS: Record<string, Icon> = { School, Briefcase };
