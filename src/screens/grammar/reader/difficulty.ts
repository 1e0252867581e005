import type { MessageKey } from '../../../i18n/messages';
import type { ThemeColors } from '../../../ui/theme/colors';

interface Look {
  label: MessageKey;
  color: (colors: ThemeColors) => string;
}

const LOOKS: Record<string, Look> = {
  beginner: { label: 'study.levelBeginner', color: ({ blueInk }) => blueInk },
  intermediate: { label: 'study.levelIntermediate', color: ({ amberInk }) => amberInk },
  advanced: { label: 'study.levelAdvanced', color: ({ redInk }) => redInk },
};

/** How a level is named and coloured; servers may know others. */
export const difficultyLook = (difficulty?: string | null): Look | undefined =>
  difficulty && Object.hasOwn(LOOKS, difficulty) ? LOOKS[difficulty] : undefined;
