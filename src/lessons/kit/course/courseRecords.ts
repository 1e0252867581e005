import type { Icon } from '../../../ui/icons';

/** What the learner is aiming at, with a way to change it. */
export interface AcademyCourseTarget {
  label: string;
  title: string;
  subtitle?: string;
  /** Without it a flag is shown. */
  mark?: string;
  actionLabel: string;
  disabled?: boolean;
  onPress(): void;
}

export interface AcademyCourseSegment {
  label: string;
  options: string[];
  selected: number;
  onSelect(index: number): void;
}

/** The lesson that the continue card opens. */
export interface AcademyCourseCurrent {
  lessonId: string;
  number: number;
  title: string;
  subtitle?: string;
}

export interface AcademyCourseTool {
  key: string;
  icon: Icon;
  label: string;
  color: string;
  filled?: boolean;
  badge?: number;
  onPress(): void;
}

export interface AcademyCourseLesson {
  id: string;
  number: number | string;
  title: string;
  subtitle?: string;
  done: boolean;
  locked: boolean;
}

export interface AcademyCourseUnit {
  id: string;
  title: string;
  lessons: AcademyCourseLesson[];
}

export type UnitStatus = 'done' | 'current' | 'locked' | 'upcoming';

export const doneIn = (lessons: readonly AcademyCourseLesson[]): number =>
  lessons.filter(({ done }) => done).length;

export function unitStatus({ lessons }: AcademyCourseUnit, currentLesson?: string): UnitStatus {
  if (lessons.length > 0 && lessons.every(({ done }) => done)) return 'done';
  if (lessons.some(({ id }) => id === currentLesson)) return 'current';
  return lessons.length > 0 && lessons.every(({ locked }) => locked) ? 'locked' : 'upcoming';
}
