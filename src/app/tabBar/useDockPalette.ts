import { getStudyDesign } from '../../ui/theme/studyDesign';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** The dock shares the colours of the study surfaces. */
export function useDockPalette() {
  const { isDark, colors } = useAppTheme();
  return getStudyDesign(isDark, colors.accentSoft);
}
