import type { LessonCoach } from '../../data/sentence';
import type { Turned } from '../../i18n/turnedContent';

/** What leads a learner through one lesson. */
export type StarterLessonGuide = Turned<LessonCoach>;
