import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { useEntrance } from '../../ui/motion';

/** Lets what has just come rise to its place. */
export const FadeUp = ({ children }: { children: ReactNode }) => (
  <Animated.View style={[{ pointerEvents: 'box-none' }, useEntrance()]}>{children}</Animated.View>
);
