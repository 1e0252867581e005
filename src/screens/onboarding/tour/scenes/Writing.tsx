import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getAppConfig } from '../../../../core/edition';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { AnimatedPath } from '../animatedDrawing';
import { DEMO_COLORS } from '../demoColors';
import { handwritingWindows, handwritingWord } from '../handwriting/handwriting';
import { koreanSample } from '../handwriting/koreanSample';
import type { HandwritingLayout } from '../handwriting/stroke';
import type { StrokeWindows } from '../handwriting/writingTracks';
import { follow, type Timeline } from '../timeline';

interface Props {
  word: string;
  /** The word is written from the beginning of the first to the end of the last. */
  windows: StrokeWindows;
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
const GUIDE = 0.08;

function layoutOf(word: string): HandwritingLayout | null {
  return handwritingWord(word) ?? (getAppConfig().variant === 'korean' ? koreanSample() : null);
}

/** A word that writes itself between two positions of the loop. */
export function Writing({ word, windows, p, fade, showsGuide = true }: Props) {
  const layout = useMemo(() => layoutOf(word), [word]);
  const span = { p, start: windows[0]?.[0] ?? 0, end: windows.at(-1)?.[1] ?? 100 };
  return (
    <Animated.View style={{ width: 350, height: 400, opacity: fade }}>
      {layout ? (
        <Strokes {...span} layout={layout} showsGuide={showsGuide} />
      ) : (
        <OpeningWord {...span} word={word} showsGuide={showsGuide} />
      )}
    </Animated.View>
  );
}

interface Span {
  p: Timeline;
  start: number;
  end: number;
  showsGuide: boolean;
}

function Strokes({ layout, p, start, end, showsGuide }: Span & { layout: HandwritingLayout }) {
  const { strokes, lineWidth } = layout;
  const offsets = useMemo(
    () =>
      handwritingWindows(layout, start, end).map(([from, to], at) =>
        follow(p, [from, layout.strokes[at]?.len ?? 0], [to, 0]),
      ),
    [layout, start, end, p],
  );
  return (
    <Svg width={350} height={400} viewBox="0 0 350 400">
      {showsGuide &&
        strokes.map(({ d }) => (
          <Path key={d} {...ROUND} d={d} strokeWidth={lineWidth * 1.8} strokeOpacity={GUIDE} />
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
  );
}

/** A word without strokes: a mask opens over it, from the left. */
function OpeningWord({ word, p, start, end, showsGuide }: Span & { word: string }) {
  const { content, hand } = useAppTheme().fonts;
  const width = useMemo(() => follow(p, [start, 0], [end, BOX.width]), [p, start, end]);
  return (
    <View style={[styles.box, BOX]}>
      {showsGuide && (
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.word, styles.guide, { fontFamily: content }]}
        >
          {word}
        </Text>
      )}
      <Animated.View style={[styles.mask, { width }]}>
        <View style={[styles.box, BOX]}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.word, { fontFamily: hand }]}>
            {word}
          </Text>
        </View>
      </Animated.View>
    </View>
  );
}

const BOX = { width: 330, height: 400 };
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  mask: { position: 'absolute', left: 0, top: 0, height: BOX.height, overflow: 'hidden' },
  word: { maxWidth: BOX.width, fontSize: 104, lineHeight: 150, textAlign: 'center', color: DEMO_COLORS.ink },
  guide: { fontSize: 96, fontWeight: '700', opacity: GUIDE },
});
