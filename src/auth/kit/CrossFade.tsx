import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';
import { useReducedMotion } from '../../ui/motion';

interface Props {
  /** What is shown; when it changes, the new content fades in. */
  showing: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function CrossFade({ showing, style, children }: Props) {
  const reduced = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(1));
  const last = useRef(showing);
  useLayoutEffect(() => {
    if (last.current === showing) return;
    last.current = showing;
    if (reduced) return;
    opacity.setValue(0);
    const easing = Easing.inOut(Easing.ease);
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: 160,
      easing,
      useNativeDriver: NATIVE_DRIVER,
    });
    fade.start();
    return () => {
      fade.stop();
      opacity.setValue(1);
    };
  }, [showing, reduced, opacity]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
