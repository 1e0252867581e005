import { useSyncExternalStore } from 'react';
import type { StrokeOrderPlayer } from './StrokeOrderPlayer';

/**
 * Draws again when the selected value changes. The player notifies in every frame, so select a number, a text or a
 * flag: a new object each time would cause endless drawing.
 */
export function usePlayerValue<Value extends number | string | boolean>(
  player: StrokeOrderPlayer,
  select: (player: StrokeOrderPlayer) => Value,
): Value {
  const read = () => select(player);
  return useSyncExternalStore(player.subscribe, read, read);
}

/** How much of a stroke is drawn, from 0 to 1. */
export const useDrawnShare = (player: StrokeOrderPlayer, index: number): number =>
  usePlayerValue(player, () => Math.min(1, Math.max(0, player.progress(index))));
