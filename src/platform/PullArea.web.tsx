import { useRef, useState } from 'react';
import { PanResponder, View } from 'react-native';
import { goesDown, type PullAreaProps } from './pull';

const STARTS = 14;

export function PullArea(props: PullAreaProps) {
  const latest = useRef(props);
  latest.current = props;
  const [pan] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, drag) => latest.current.canPull && goesDown(drag, STARTS),
      onPanResponderMove: (_event, drag) => latest.current.onPull(drag),
      onPanResponderRelease: (_event, drag) => latest.current.onRelease(drag),
      onPanResponderTerminate: () => latest.current.onRelease(),
    }),
  );
  const { canPull, onPull, onRelease, ...view } = props;
  return <View {...view} {...pan.panHandlers} />;
}
