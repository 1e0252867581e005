import type { UiLocale } from '../../core/language';
import { bilingualText } from '../../i18n/bilingualText';
import type { StarterCourse } from './courseRecords';
import { type CourseTrackId, isCourseTrackId, type TrackWeights, trackTexts, trackWeights } from './tracks';

export interface CourseTrack {
  id: CourseTrackId;
  displayName: string;
  /** What it trains. */
  flavor: string;
  weights: TrackWeights;
}

export const courseNeedsTrackChoice = ({ tracks }: StarterCourse): boolean => tracks.length > 1;

/** The given goal where the course offers it, else its first. */
export const resolveCourseTrack = ({ tracks }: StarterCourse, track?: string | null): CourseTrackId =>
  isCourseTrackId(track) && tracks.includes(track) ? track : (tracks[0] ?? 'core');

/** How a course shows one of its goals. */
export function courseTrackConfig(course: StarterCourse, id: CourseTrackId, locale: UiLocale): CourseTrack {
  const { routeTitle, routeSubtitle } = course.presentation;
  const texts = trackTexts(course.lang, id);
  return {
    id,
    displayName: texts ? bilingualText(texts.displayName, locale) : routeTitle,
    flavor: texts ? bilingualText(texts.flavor, locale) : routeSubtitle,
    weights: trackWeights(id),
  };
}
