import { useMemo } from 'react';
import { Animated } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { AnimatedPath } from '../animatedDrawing';
import { DEMO_COLORS } from '../demoColors';
import { handwritingWindows, handwritingWord } from '../handwriting/handwriting';
import { follow, type Timeline } from '../timeline';

interface Props {
  word: string;
  start: number;
  end: number;
  p: Timeline;
  fade?: Animated.AnimatedInterpolation<number>;
  /** The faint word to trace. */
  showsGuide?: boolean;
}

const ROUND = {
  fill: 'none',
  stroke: DEMO_COLORS.ink,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** A word that writes itself between two positions of the loop. */
export function Writing({ word, start, end, p, fade, showsGuide = true }: Props) {
  const { strokes, lineWidth } = handwritingWord(word);
  const offsets = useMemo(() => {
    const layout = handwritingWord(word);
    return handwritingWindows(layout, start, end).map(([from, to], at) =>
      follow(p, [from, layout.strokes[at]?.len ?? 0], [to, 0]),
    );
  }, [word, start, end, p]);
  return (
    <Animated.View style={{ width: 350, height: 400, opacity: fade }}>
      <Svg width={350} height={400} viewBox="0 0 350 400">
        {showsGuide &&
          strokes.map(({ d }) => (
            <Path key={d} {...ROUND} d={d} strokeWidth={lineWidth * 1.8} strokeOpacity={0.08} />
          ))}
        {strokes.map(({ d, len }, at) => (
          <AnimatedPath
            key={d}
            {...ROUND}
            d={d}
            strokeWidth={lineWidth}
            strokeDasharray={`${len} ${len + 20}`}
            strokeDashoffset={offsets[at]}
          />
        ))}
      </Svg>
    </Animated.View>
  );
}
