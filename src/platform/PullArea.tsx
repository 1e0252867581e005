import { useRef } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import type { Drag, PullAreaProps } from './pull';

interface Touch {
  absoluteX: number;
  absoluteY: number;
}

/** A page with a list that can be pulled down. */
export function PullArea({ canPull, onPull, onRelease, ...view }: PullAreaProps) {
  const start = useRef<Touch>({ absoluteX: 0, absoluteY: 0 });
  const dragTo = ({ absoluteX, absoluteY }: Touch): Drag => ({
    dx: absoluteX - start.current.absoluteX,
    dy: absoluteY - start.current.absoluteY,
  });
  const pull = usePanGesture({
    enabled: canPull,
    // After 8 the list takes the touch, and nobody else hears of it any more.
    activeOffsetY: 7,
    failOffsetX: [-28, 28],
    runOnJS: true,
    onBegin: (touch) => {
      start.current = touch;
    },
    onUpdate: (touch) => onPull(dragTo(touch)),
    onDeactivate: (touch) => onRelease(touch.canceled ? undefined : dragTo(touch)),
  });
  return (
    <GestureDetector gesture={pull}>
      <View {...view} />
    </GestureDetector>
  );
}
