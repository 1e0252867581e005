import { useMemo } from 'react';
import { View, type ViewProps } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { type Pen, trackPen } from './penTracker';

export interface PenAreaProps extends ViewProps {
  pen: Pen;
}

/** A surface to write on: it takes the touch at once, so that nothing behind it scrolls. */
export function PenArea({ pen, ...view }: PenAreaProps) {
  const { down, move, up } = useMemo(() => trackPen(pen), [pen]);
  const release = ({ changedTouches }: { changedTouches: { id: number }[] }) => {
    for (const { id } of changedTouches) up(id);
  };
  const touch = usePanGesture({
    minDistance: 0,
    shouldCancelWhenOutside: false,
    runOnJS: true,
    onTouchesDown: ({ changedTouches }) => {
      for (const { id, x, y } of changedTouches) down(id, x, y);
    },
    onTouchesMove: ({ changedTouches }) => {
      for (const { id, x, y } of changedTouches) move(id, x, y);
    },
    onTouchesUp: release,
    onTouchesCancel: release,
  });
  return (
    <GestureDetector gesture={touch}>
      <View {...view} />
    </GestureDetector>
  );
}
