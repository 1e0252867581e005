import type { CoursePlanLesson } from '../../../courses/starter/koreanPlan';

/** The line under a lesson's title. */
export const lessonSubtitle = (lesson: CoursePlanLesson): string =>
  lesson.kind === 'grammar' ? lesson.grammar.nativeTitle || lesson.grammar.pattern : lesson.core.subtitle;
