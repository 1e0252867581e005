import { useEffect, useId, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { useReducedMotion } from '../../../ui/motion';

/** The light that wanders over the highest stickers. */
export function StickerShine({ size, inset }: { size: number; inset: number }) {
  const id = useId();
  const still = useReducedMotion();
  const width = size - 2 * inset;
  const [place] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (still) return;
    const sweep = Animated.loop(
      Animated.sequence([
        Animated.delay(400),
        Animated.timing(place, {
          toValue: 1,
          duration: 1900,
          easing: Easing.inOut(Easing.ease),
          useNativeDriver: NATIVE_DRIVER,
        }),
        Animated.timing(place, { toValue: 0, duration: 0, useNativeDriver: NATIVE_DRIVER }),
      ]),
    );
    sweep.start();
    return () => sweep.stop();
  }, [place, still]);

  if (still) return null;
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [-0.6 * width, 1.3 * width] });
  return (
    <View
      pointerEvents="none"
      style={{
        position: 'absolute',
        left: inset,
        top: inset,
        width,
        height: width,
        borderRadius: width / 2,
        overflow: 'hidden',
      }}
    >
      <Animated.View
        style={{
          width: 0.34 * width,
          height: 1.5 * width,
          top: -0.25 * width,
          transform: [{ translateX }, { rotate: '20deg' }],
        }}
      >
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
              <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0} />
              <Stop offset="0.5" stopColor="#FFFFFF" stopOpacity={0.75} />
              <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${id})`} />
        </Svg>
      </Animated.View>
    </View>
  );
}
