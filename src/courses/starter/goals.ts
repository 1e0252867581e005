import type { UiLocale } from '../../core/language';
import { bilingualText } from '../../i18n/bilingualText';
import type { StarterCourse } from './courseRecords';
import { type CourseTrackId, isCourseTrackId, TRACKS, type TrackWeights, trackTexts } from './tracks';

/** A goal in the interface language. */
export interface CourseTrack {
  id: CourseTrackId;
  displayName: string;
  /** What it trains. */
  flavor: string;
  weights: TrackWeights;
  enabled: boolean;
}

export const courseNeedsTrackChoice = ({ tracks }: StarterCourse): boolean => tracks.length > 1;

/** The given goal where the course offers it, else its first. */
export const resolveCourseTrack = ({ tracks }: StarterCourse, track?: string | null): CourseTrackId =>
  isCourseTrackId(track) && tracks.includes(track) ? track : (tracks[0] ?? 'core');

/** How a course shows one of its goals. The only one of a course is called like its route. */
export function courseTrackConfig(course: StarterCourse, id: CourseTrackId, locale: UiLocale): CourseTrack {
  const { routeTitle, routeSubtitle } = course.presentation;
  const { displayName, flavor, ...track } = { ...TRACKS[id], ...trackTexts(course.lang, id) };
  return {
    ...track,
    id,
    displayName: id === 'core' ? routeTitle : bilingualText(displayName, locale),
    flavor: id === 'core' ? routeSubtitle : bilingualText(flavor, locale),
  };
}
