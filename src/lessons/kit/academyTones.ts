import type { ThemeColors } from '../../ui/theme/colors';
import { useAppTheme } from '../../ui/theme/useAppTheme';

const FAMILIES = { starter: 'green', grammar: 'blue', exam: 'amber', scenario: 'green' } as const;

const familyOf = (tone: string) =>
  Object.hasOwn(FAMILIES, tone) ? FAMILIES[tone as keyof typeof FAMILIES] : 'olive';

export interface AcademyTone {
  accent: string;
  /** For text on the soft colour. */
  ink: string;
  soft: string;
}

export function academyTone(tone: string, colors: ThemeColors): AcademyTone {
  const family = familyOf(tone);
  return { accent: colors[family], ink: colors[`${family}Ink`], soft: colors[`${family}Soft`] };
}

export const useAcademyTone = (tone: string): AcademyTone => academyTone(tone, useAppTheme().colors);

/** On the dark ink surface, the same in both modes. */
export const inkSurfaceTones = {
  accent: '#A8C6C0',
  faint: 'rgba(255,249,245,0.6)',
  soft: 'rgba(255,249,245,0.85)',
  line: 'rgba(255,255,255,0.12)',
  chip: 'rgba(255,255,255,0.12)',
} as const;
