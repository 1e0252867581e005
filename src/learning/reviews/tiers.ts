import type { StudyTier } from '../../core/records/study';
import type { MessageKey } from '../../i18n/messages';
import type { ThemeColors } from '../../ui/theme/colors';

type TierTone = 'olive' | 'amber' | 'red';

export const TIER_META: Record<StudyTier, { labelKey: MessageKey; tone: TierTone }> = {
  good: { labelKey: 'study.tierGood', tone: 'olive' },
  hard: { labelKey: 'study.tierHard', tone: 'amber' },
  again: { labelKey: 'study.tierAgain', tone: 'red' },
};

/** The ink and the wash of a tier. */
export function tierColors(tier: StudyTier, colors: ThemeColors): [ink: string, soft: string] {
  const { tone } = TIER_META[tier];
  return [colors[`${tone}Ink`], colors[`${tone}Soft`]];
}

/** The quiet red of a word that was forgotten or written wrongly. */
export const mutedRed = (isDark: boolean): string => (isDark ? '#E4A095' : '#A85D55');
