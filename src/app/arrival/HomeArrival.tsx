import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { AUTH_ARRIVAL } from '../../auth/arrival';
import type { ArrivalKind } from '../../auth/useAuth';
import { NATIVE_DRIVER } from '../../platform/animation';
import { pxRest, springs, useReducedMotion } from '../../ui/motion';

interface Props {
  kind: ArrivalKind;
  /** Once, when the tabs are in place. */
  onSettled: () => void;
  children: ReactNode;
}

/** The arriving tabs never fade; they only rise. */
export const homeArrivalOpacity = (_kind: ArrivalKind): number => 1;

/** Lets the main tabs rise into place after a sign-in; on any other start they simply stand there. */
export function HomeArrival({ kind, onSettled, children }: Props) {
  const reduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(kind ? 0 : 1));
  const settled = useRef(false);

  useEffect(() => {
    const settle = () => {
      if (!settled.current) onSettled();
      settled.current = true;
    };
    if (!kind) {
      progress.setValue(1);
      return settle();
    }
    const rise = Animated.spring(progress, {
      ...springs.enter,
      ...pxRest,
      toValue: 1,
      useNativeDriver: NATIVE_DRIVER,
    });
    rise.start(({ finished }) => finished && settle());
    return () => {
      rise.stop();
      progress.setValue(1);
    };
  }, [kind, onSettled, progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [AUTH_ARRIVAL.arriveY, 0] });
  return (
    <Animated.View
      style={{ flex: 1, opacity: homeArrivalOpacity(kind), transform: reduced ? [] : [{ translateY }] }}
    >
      {children}
    </Animated.View>
  );
}
