import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { between, useRun } from '../useRun';

interface Props {
  direction: 1 | -1;
  reduced: boolean;
  children: ReactNode;
}

/** Slides a stage in from the side that the learner moves towards. */
export function StageTransition({ direction, reduced, children }: Props) {
  const entrance = useRun();
  const transform = reduced ? [] : [{ translateX: between(entrance, 44 * direction, 0) }];
  return <Animated.View style={{ flex: 1, opacity: entrance, transform }}>{children}</Animated.View>;
}
