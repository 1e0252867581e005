import type { ComponentProps } from 'react';
import { Animated } from 'react-native';

interface Props {
  style: ComponentProps<typeof Animated.View>['style'];
  size?: number;
}

/** A fingertip on the little phone; only its transform moves it. */
export const Finger = ({ style, size = 36 }: Props) => (
  <Animated.View
    style={[
      {
        position: 'absolute',
        left: 0,
        top: 0,
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: 3,
        borderColor: 'rgba(255,255,255,0.9)',
        backgroundColor: size > 40 ? 'rgba(29,26,21,0.22)' : 'rgba(29,26,21,0.16)',
        boxShadow: '0px 3px 8px rgba(29,26,21,0.22)',
        pointerEvents: 'none',
      },
      style,
    ]}
  />
);
