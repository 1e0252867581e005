import { useId, useMemo } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { EndlessView, type Movement } from '../../../platform/EndlessView';
import { useReducedMotion } from '../../../ui/motion';

/** The light that wanders over the highest stickers. */
export function StickerShine({ size, inset }: { size: number; inset: number }) {
  const id = useId();
  const still = useReducedMotion();
  const width = size - 2 * inset;
  const shining = useMemo((): Movement => {
    const before = { translateX: -0.6 * width, rotate: '20deg' } as const;
    const after = { translateX: 1.3 * width, rotate: '20deg' } as const;
    return { pictures: [before, after], stepMs: 1900, restMs: 400, pace: 'inOut' };
  }, [width]);
  if (still) return null;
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
      <EndlessView
        movement={shining}
        moves
        style={{ width: 0.34 * width, height: 1.5 * width, top: -0.25 * width }}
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
      </EndlessView>
    </View>
  );
}
