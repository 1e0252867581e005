import { useIsLowWindow } from '../../../ui/FullPage';
import { useResponsive } from '../../../ui/responsive';

/** In a lower window, the list above needs most of the room. */
const ROOM_FOR_ALL = 700;

/** How much of the sentence under a list fits: nothing in a low window, one line on a small phone. */
export function useRoomForText(): 'none' | 'line' | 'all' {
  const { height } = useResponsive();
  const isLow = useIsLowWindow();
  if (isLow) return 'none';
  return height < ROOM_FOR_ALL ? 'line' : 'all';
}
