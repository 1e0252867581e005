import type { LibraryState, LibraryWordAction } from '../../../../core/records/library';
import { BadgeCheck, BookX, Eye, EyeOff, type Icon, RotateCcw, Undo2 } from '../../../../ui/icons';

export const ACTION_ICONS: Record<LibraryWordAction, Icon> = {
  permanent: BadgeCheck,
  resume: Undo2,
  relearn: RotateCcw,
  wrong: BookX,
  ignore: EyeOff,
  unignore: Eye,
};

/** What can be done with a word in this state. */
export function actionsFor(state: LibraryState): LibraryWordAction[] {
  if (state === 'ignored') return ['relearn', 'wrong', 'unignore'];
  return [state === 'permanent' ? 'resume' : 'permanent', 'relearn', 'wrong', 'ignore'];
}

/** What can be done with several words at once. */
export const batchActions = (filter: LibraryState | undefined): LibraryWordAction[] => [
  'permanent',
  'wrong',
  'relearn',
  filter === 'ignored' ? 'unignore' : 'ignore',
];
