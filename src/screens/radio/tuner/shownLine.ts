import { currentProgramme, tunedProgramme } from '../state/episodes';
import type { RadioScreenState } from '../state/radioStore';

/** The line to show for the programme on the dial: the current one, or the one where it would continue. */
export function shownLine(state: RadioScreenState): number {
  const programme = tunedProgramme(state);
  if (!programme) return 0;
  const line = programme === currentProgramme(state) ? state.line : (state.history[programme.id] ?? 0);
  return Math.max(0, Math.min(line, programme.lineCount - 1));
}
