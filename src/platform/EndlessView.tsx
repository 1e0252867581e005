import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction, type ViewProps } from 'react-native';

/** One state of the movement. All pictures of one movement set the same members. */
export interface Picture {
  opacity?: number;
  translateX?: number;
  translateY?: number;
  scale?: number;
  scaleY?: number;
  rotate?: `${number}deg`;
}

export type Pace = 'linear' | 'out' | 'inOut';

export interface Movement {
  /** Shown in order, then from the first one again. */
  pictures: readonly [Picture, Picture, ...Picture[]];
  /** The time from one picture to the next. */
  stepMs: number;
  /** How long the first picture rests before each round. */
  restMs?: number;
  pace: Pace;
}

export interface EndlessViewProps extends ViewProps {
  movement: Movement;
  /** When false, only `style` applies. */
  moves: boolean;
  children?: ReactNode;
}

const PACES: Record<Pace, EasingFunction> = {
  linear: Easing.linear,
  out: Easing.out(Easing.ease),
  inOut: Easing.inOut(Easing.ease),
};

function looks({ pictures }: Movement, at: Animated.Value) {
  const inputRange = pictures.map((_, place) => place);
  const through = (part: keyof Picture) =>
    at.interpolate({ inputRange, outputRange: pictures.map((picture) => picture[part]) as number[] });
  const [first] = pictures;
  const { opacity, ...moved } = first;
  return {
    ...(opacity !== undefined && { opacity: through('opacity') }),
    transform: (Object.keys(moved) as (keyof typeof moved)[]).map((part) => ({ [part]: through(part) })),
  } as object;
}

/** A part of the page that moves for as long as it is shown, without work for the script. */
export function EndlessView({ movement, moves, style, ...props }: EndlessViewProps) {
  const [at] = useState(() => new Animated.Value(0));
  // A layout effect, because a hidden tab ends no others.
  useLayoutEffect(() => {
    if (!moves) return;
    const steps = movement.pictures.slice(1).map((_, place) =>
      Animated.timing(at, {
        toValue: place + 1,
        delay: place === 0 ? movement.restMs : undefined,
        duration: movement.stepMs,
        easing: PACES[movement.pace],
        useNativeDriver: true,
      }),
    );
    const run = Animated.loop(Animated.sequence(steps));
    run.start();
    return () => run.stop();
  }, [at, moves, movement]);
  return <Animated.View {...props} style={[style, moves && looks(movement, at)]} />;
}
