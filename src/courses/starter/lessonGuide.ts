import type { StarterLessonFile } from '../../data/starterFile';
import type { Turned } from '../../i18n/turnedContent';

/** What leads a learner through one lesson. */
export type StarterLessonGuide = Turned<NonNullable<StarterLessonFile['coach']>>;
