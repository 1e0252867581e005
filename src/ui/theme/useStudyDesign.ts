import { getStudyDesign, type StudyDesign } from './studyDesign';
import { useAppTheme } from './useAppTheme';

/** The study surfaces, washed with the accent of the wallpaper. */
export function useStudyDesign(): StudyDesign {
  const { isDark, colors } = useAppTheme();
  return getStudyDesign(isDark, colors.accentSoft);
}
