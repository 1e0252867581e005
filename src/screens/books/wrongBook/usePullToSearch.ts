import { useRef, useState } from 'react';
import { PanResponder } from 'react-native';
import { haptics } from '../../../core/device/haptics';

const STARTS = 14;
const OPENS = 56;
const FARTHEST = 88;

interface Drag {
  dx: number;
  dy: number;
}

const goesDown = ({ dx, dy }: Drag, least: number) => dy >= least && dy > 1.3 * Math.abs(dx);

/** Opens the search when the learner pulls the list down from its top. */
export function usePullToSearch(isOpen: boolean, onOpen: () => void) {
  const [distance, setDistance] = useState(0);
  const isAtTop = useRef(true);
  const latest = useRef({ isOpen, onOpen });
  latest.current = { isOpen, onOpen };

  const [pan] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, drag) =>
        !latest.current.isOpen && isAtTop.current && goesDown(drag, STARTS),
      onPanResponderMove: (_event, { dy }) => setDistance(Math.min(FARTHEST, Math.max(0, dy))),
      onPanResponderRelease(_event, drag) {
        setDistance(0);
        if (!goesDown(drag, OPENS)) return;
        haptics.selection();
        latest.current.onOpen();
      },
      onPanResponderTerminate: () => setDistance(0),
    }),
  );
  return {
    /** How far the learner has pulled. */
    distance,
    isArmed: distance >= OPENS,
    handlers: pan.panHandlers,
    onScrolled(offset: number) {
      isAtTop.current = offset <= 2;
    },
  };
}
