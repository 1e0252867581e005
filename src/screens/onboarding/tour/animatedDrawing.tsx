import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';

// Animated views pass on a mark for the phone that drawings do not know.
type Marked<Props> = Props & { collapsable?: boolean };

export const AnimatedPath = Animated.createAnimatedComponent(
  ({ collapsable: _, ...drawing }: Marked<ComponentProps<typeof Path>>) => <Path {...drawing} />,
);
export const AnimatedCircle = Animated.createAnimatedComponent(
  ({ collapsable: _, ...drawing }: Marked<ComponentProps<typeof Circle>>) => <Circle {...drawing} />,
);
export const AnimatedRect = Animated.createAnimatedComponent(
  ({ collapsable: _, ...drawing }: Marked<ComponentProps<typeof Rect>>) => <Rect {...drawing} />,
);
