import { useState } from 'react';
import { haptics } from '../../../core/device/haptics';
import { type Drag, goesDown } from '../../../platform/pull';

const OPENS = 56;
const FARTHEST = 88;

/** Opens the search when the learner pulls the list down from its top. */
export function usePullToSearch(isOpen: boolean, onOpen: () => void) {
  const [distance, setDistance] = useState(0);
  const [isAtTop, setAtTop] = useState(true);
  return {
    /** How far the learner has pulled. */
    distance,
    isArmed: distance >= OPENS,
    area: {
      canPull: !isOpen && isAtTop,
      onPull: ({ dy }: Drag) => setDistance(Math.min(FARTHEST, Math.max(0, dy))),
      onRelease(drag?: Drag) {
        setDistance(0);
        if (!drag || !goesDown(drag, OPENS)) return;
        haptics.selection();
        onOpen();
      },
    },
    onScrolled: (offset: number) => setAtTop(offset <= 2),
  };
}
