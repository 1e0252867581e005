/*
 * Animates the writing of a word on one clock, counted in milliseconds. Each frame the time is
 * looked up in the timeline, which gives the finished strokes, the active one, and how far and how
 * firmly the pen has moved. Letters, the dashed guide and the pen are all drawn from that one
 * result, so they cannot drift apart. The clock has no way back to zero: the parent must mount the
 * component anew to write again.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Polyline, Text as SvgText } from 'react-native-svg';
import { fontStack } from '../../platform/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import type { StrokePoint } from '../strokes/koreanStrokeScript';
import { useFrames } from '../useFrames';
import type { CopybookFit } from './copybookFit';
import {
  copybookEnd,
  copybookFrame,
  easedProgress,
  pointAlong,
  type ThaiPadFrame,
  type ThaiPadStroke,
} from './copybookTimeline';
import { LetterInk, UncoveredInk } from './LetterInk';
import { thaiInkFull } from './thaiInk';

export interface LetterShape {
  outline: string;
  /**
   * Also the React key of the letter, so two letters of a word must not share it.
   */
  transform: string;
}

interface Props {
  fit: CopybookFit;
  /** One for each letter of the word. */
  shapes: LetterShape[];
  timeline: ThaiPadStroke[];
  paused: boolean;
  /**
   * Runs again if the function changes after the word is written, so the caller should keep it
   * stable.
   */
  onEnd(): void;
}

/** Writes a word over its model, as a teacher does in a copybook. */
export function CopybookWriting({ fit, shapes, timeline, paused, onEnd }: Props) {
  const { colors } = useAppTheme();
  const [time, setTime] = useState(0);
  // Includes the hold after the last stroke, so the finished word stays in view before the end is
  // reported.
  const isWritten = time >= copybookEnd(timeline);
  // Adding to the previous time keeps the callback the same through all renders, and a pause
  // resumes where it stopped.
  useFrames(
    useCallback((ms: number) => setTime((now) => now + ms), []),
    !paused && !isWritten,
  );
  useEffect(() => {
    if (isWritten) onEnd();
  }, [isWritten, onEnd]);

  const frame = copybookFrame(timeline, time);
  // Between two strokes nothing is active and the finished count is the index of the coming
  // stroke, so its guide shows early. After the last stroke the index is past the end and the
  // guide goes. A plain "or" would do the same wrongly for no one but index 0, which is a valid
  // active stroke.
  const next = timeline[frame.active ?? frame.drawn];
  const points = next ? fit.points(next.points) : [];
  return (
    <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
      {shapes.map((shape, component) => (
        <WrittenLetter
          key={shape.transform}
          shape={shape}
          strokes={timeline.flatMap((stroke, index) =>
            stroke.componentIndex === component ? [{ ...stroke, index }] : [],
          )}
          frame={frame}
        />
      ))}
      {next && (
        <Polyline
          points={points.map((point) => point.join()).join(' ')}
          fill="none"
          stroke={colors.ink}
          strokeOpacity={0.28}
          strokeWidth={1.4}
          strokeDasharray="3 3"
        />
      )}
      {next && frame.active !== null && <Pen points={points} number={next.number} frame={frame} />}
    </Svg>
  );
}

interface LetterProps {
  shape: LetterShape;
  /**
   * The index counts through the whole timeline, not the letter, because the frame's numbers do so
   * as well.
   */
  strokes: (ThaiPadStroke & { index: number })[];
  frame: ThaiPadFrame;
}

const SETTLED = 0.84;

/** Finished strokes are ink; the one under the pen is amber and dries while the pen lifts. */
function WrittenLetter({ shape: { outline, transform }, strokes, frame }: LetterProps) {
  const { colors } = useAppTheme();
  const { drawn, active, progress, contact } = frame;
  // A finished letter is filled from its own outline, without brush or clip. A letter with no
  // stroke in the timeline counts as finished from the start.
  if (strokes.every(({ index }) => index < drawn)) {
    return <Path d={outline} transform={transform} fill={colors.ink} fillOpacity={SETTLED} />;
  }
  return (
    <LetterInk outline={outline} transform={transform}>
      {strokes.map(({ index, reveal }) => {
        // Progress is exactly 1 only while the pen lifts. Halfway through, contact is 0.5: amber
        // has faded to 0.5 and ink has risen to 0.84 * 0.5 = 0.42.
        const dried = index < drawn ? 1 : index === active && progress === 1 ? 1 - contact : 0;
        return (
          <G key={index}>
            {dried > 0 && <Path d={thaiInkFull(reveal)} fill={colors.ink} fillOpacity={SETTLED * dried} />}
            {index === active && (
              <UncoveredInk
                ink={reveal}
                progress={easedProgress(progress)}
                fill={colors.amber}
                fillOpacity={contact}
              />
            )}
          </G>
        );
      })}
    </LetterInk>
  );
}

function Pen({ points, number, frame }: { points: StrokePoint[]; number: number; frame: ThaiPadFrame }) {
  const { colors } = useAppTheme();
  const { progress, contact } = frame;
  // The same easing as for the uncovered ink keeps the tip together with the ink's edge.
  const [tipX, tipY] = pointAlong(points, easedProgress(progress));
  // The number fades out as the pen comes down, and contact is 1 from the first drawn moment, so
  // it is already invisible when it is removed at 0.02.
  return (
    <G>
      {progress <= 0.02 && <StartCue at={points[0] ?? [0, 0]} number={number} fade={1 - contact} />}
      <Circle cx={tipX} cy={tipY} r={5.5} fill={colors.red} fillOpacity={0.16 * contact} />
      <Circle cx={tipX} cy={tipY} r={3} fill={colors.red} fillOpacity={0.92 * contact} />
    </G>
  );
}

/** The number where a stroke begins, until the tip sets off. */
function StartCue({ at: [x, y], number, fade }: { at: StrokePoint; number: number; fade: number }) {
  const { colors, fonts } = useAppTheme();
  // Text hangs on its baseline, so it is moved down a little to sit in the middle of the circle.
  return (
    <G opacity={fade}>
      <Circle cx={x} cy={y} r={9} fill={colors.red} />
      <SvgText
        x={x}
        y={y + 3.4}
        textAnchor="middle"
        fill="#FFFFFF"
        fontSize={9.5}
        fontWeight="700"
        fontFamily={fontStack(fonts.latinBold)}
      >
        {number}
      </SvgText>
    </G>
  );
}
