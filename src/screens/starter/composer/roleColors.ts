import type { ThemeColors } from '../../../ui/theme/colors';
import type { SyllableRole } from './syllable';

export const roleColors = (colors: ThemeColors): Record<SyllableRole, { main: string; ink: string }> => ({
  initial: { main: colors.accent, ink: colors.accentInk },
  vowel: { main: colors.amber, ink: colors.amberInk },
  final: { main: colors.blue, ink: colors.blueInk },
});
