import type { CourseLesson, LessonSkin } from './courseRecords';

/** The scene of a lesson for exactly that goal. */
export const lessonSkin = (
  lesson: Pick<CourseLesson, 'skins'> | null | undefined,
  track: string,
): LessonSkin | undefined => lesson?.skins[track];

/** How a text is read, where that says more than the text itself. */
export function displayReading(text: string, reading?: string | null): string | undefined {
  const shown = reading?.trim();
  return shown && shown !== text.trim() ? shown : undefined;
}

/** A word or a sentence of a scene. Korean ones may bear names of their own. */
interface SkinLine {
  target?: string;
  ko?: string;
  reading?: string;
  roman?: string;
}

export const targetText = ({ target, ko }: SkinLine): string => target?.trim() || ko?.trim() || '';

export const targetReading = (line: SkinLine): string | undefined =>
  displayReading(targetText(line), line.reading?.trim() || line.roman);
