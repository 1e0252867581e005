import { tint } from '../../../ui/styleHelpers';
import { getStudyDesign } from '../../../ui/theme/studyDesign';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The card keeps its own sage, whatever the wallpaper behind it. */
export function useCardColors() {
  const { isDark, colors } = useAppTheme();
  const { card, line, nested } = getStudyDesign(isDark);
  return {
    ...colors,
    card,
    line,
    nested,
    strong: isDark ? '#A8C2B8' : '#4E655E',
    soft: tint(isDark ? '#8AA59C' : '#708780', isDark ? '33' : '24'),
    wash: tint(colors.ink, isDark ? '14' : '0D'),
  };
}
