import { useIsLowWindow } from '../../../ui/FullPage';
import { useResponsive } from '../../../ui/responsive';

/** Below this the list above it needs most of the room. */
const ROOM_FOR_ALL = 700;

/** How much of the sentence under a list there is room for: in a low window nothing, on a small phone one line. */
export function useRoomForText(): 'none' | 'line' | 'all' {
  const { height } = useResponsive();
  const isLow = useIsLowWindow();
  if (isLow) return 'none';
  return height < ROOM_FOR_ALL ? 'line' : 'all';
}
