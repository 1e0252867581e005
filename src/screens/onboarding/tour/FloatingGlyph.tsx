import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { fontStack } from '../../../platform/fonts';

interface Props {
  glyph: string;
  color: string;
  left: `${number}%`;
  top: number;
  size: number;
  duration: number;
  delay: number;
  fontFamily: string;
}

/** A letter that rises and fades, over and over. */
export function FloatingGlyph({ glyph, color, left, top, size, duration, delay, fontFamily }: Props) {
  const [drift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rise = { toValue: 1, duration, easing: Easing.linear, useNativeDriver: NATIVE_DRIVER };
    const run = Animated.loop(Animated.timing(drift, rise));
    const timer = setTimeout(() => run.start(), delay);
    return () => {
      clearTimeout(timer);
      run.stop();
    };
  }, [drift, duration, delay]);
  return (
    <Animated.Text
      allowFontScaling={false}
      style={{
        position: 'absolute',
        left,
        top,
        color,
        fontSize: size,
        fontFamily: fontStack(fontFamily),
        fontWeight: '700',
        opacity: drift.interpolate({ inputRange: [0, 0.2, 0.8, 1], outputRange: [0, 0.55, 0.4, 0] }),
        transform: [{ translateY: drift.interpolate({ inputRange: [0, 1], outputRange: [30, -120] }) }],
      }}
    >
      {glyph}
    </Animated.Text>
  );
}
