/*
 * Shows a word's letters as a faint model and lays the animated writing over it. The layout of the
 * text and the measured pad give one fit, which both layers share so that the ink covers the model
 * exactly. Text, replay key and run together form the key of the writing, and a change in any of
 * them starts it from the first stroke. The end is reported by the writing, or by an effect here
 * when there is nothing to write.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { CopybookWriting, type LetterShape } from './CopybookWriting';
import { copybookFit } from './copybookFit';
import { copybookTimeline } from './copybookTimeline';
import { letterTransform } from './letterTransform';
import { ThaiRuledLines } from './ThaiRuledLines';
import type { ThaiLayoutComponent } from './thaiWritingLayout';
import { useFadingRun } from './useFadingRun';
import { useThaiWritingLayout } from './useThaiWritingLayout';

interface Props {
  text: string;
  /** The size at which the word should appear. */
  fontSize: number;
  playing: boolean;
  paused?: boolean;
  /** Another value begins again at the first stroke. */
  replayKey?: number;
  /** Called when the word is written, or at once when nothing can be. */
  onPlaybackEnd(): void;
  /** For a text that has no model. */
  fallback?: ReactNode;
}

/** A Thai word as a faint model, which writes itself when asked to. */
export function ThaiPadCopybook(props: Props) {
  const { text, fontSize, playing, paused = false, replayKey = 0, onPlaybackEnd, fallback } = props;
  const { colors } = useAppTheme();
  const layout = useThaiWritingLayout(text);
  // Zero until the view reports its size; a zero pad gives no fit, so nothing is drawn before
  // then.
  const [pad, setPad] = useState({ width: 0, height: 0 });
  const { opacity, run, isShown } = useFadingRun(text, playing);
  const timeline = useMemo(() => (layout ? copybookTimeline(layout) : []), [layout]);
  // Kept between renders, so the letters are placed anew only for another layout, pad or size.
  const letters = useMemo(() => {
    const fit = layout && copybookFit(layout, pad, fontSize);
    const shapeOf = ({ glyph, box }: ThaiLayoutComponent): LetterShape => ({
      outline: glyph.outline,
      transform: letterTransform(glyph, fit ? fit.box(box) : box),
    });
    return fit && { fit, shapes: layout.components.map(shapeOf) };
  }, [layout, pad, fontSize]);

  // An undefined layout is still pending and also has an empty timeline, so it must not count as
  // nothing to write, or playback would end before it began.
  const hasNothingToWrite = layout === null || (layout !== undefined && timeline.length === 0);
  // Stands before the early return because hooks must run in every render, and because a text
  // without a model has to report its end too.
  useEffect(() => {
    if (playing && hasNothingToWrite) onPlaybackEnd();
  }, [playing, hasNothingToWrite, onPlaybackEnd]);

  if (layout === null) return fallback;
  // While the writing is still shown but no longer playing, it is paused, so it fades with its
  // strokes standing still.
  return (
    <View style={styles.pad} onLayout={({ nativeEvent }) => setPad(nativeEvent.layout)}>
      {letters && (
        <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
          {letters.fit.baseLine !== undefined && <ThaiRuledLines baseLine={letters.fit.baseLine} />}
          {letters.shapes.map(({ outline, transform }) => (
            <Path key={transform} d={outline} transform={transform} fill={colors.ink} fillOpacity={0.12} />
          ))}
        </Svg>
      )}
      {letters && isShown && timeline.length > 0 && (
        <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
          <CopybookWriting
            key={`${text} ${replayKey} ${run}`}
            {...letters}
            timeline={timeline}
            paused={paused || !playing}
            onEnd={onPlaybackEnd}
          />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * Touches pass through to whatever lies beneath the pad.
 */
const styles = StyleSheet.create({
  pad: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
