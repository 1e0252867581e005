import { StyleSheet } from 'react-native';
import Svg, { G, Polyline } from 'react-native-svg';
import { polylineLength, type StrokePoint } from '../strokes/koreanStrokeScript';
import { FOCUS_VIEW } from './FocusGrid';
import { penWidth } from './penWidth';
import type { StrokeOrderPlayer } from './StrokeOrderPlayer';
import type { PolyStroke, PolyUnit } from './strokeOrderSource';
import { useDemoColors } from './useDemoColors';
import { useDrawnShare } from './usePlayerValue';

export const linePoints = (points: StrokePoint[]): string => points.map((point) => point.join()).join(' ');

interface Props {
  unit: PolyUnit;
  player: StrokeOrderPlayer;
}

/** A character of lines: faint as a whole, and over it what is written so far. */
export function PolyCell({ unit, player }: Props) {
  const { copybook } = useDemoColors();
  return (
    <Svg style={StyleSheet.absoluteFill} viewBox={FOCUS_VIEW}>
      <G fill="none" strokeWidth={penWidth(unit.strokes.length)} strokeLinecap="round" strokeLinejoin="round">
        {unit.strokes.map(({ index, points }) => (
          <Polyline key={index} points={linePoints(points)} stroke={copybook} />
        ))}
        {unit.strokes.map((stroke) => (
          <DrawnStroke key={stroke.index} stroke={stroke} player={player} />
        ))}
      </G>
    </Svg>
  );
}

function DrawnStroke({ stroke, player }: { stroke: PolyStroke; player: StrokeOrderPlayer }) {
  const { current, done } = useDemoColors();
  const drawn = useDrawnShare(player, stroke.index);
  if (drawn === 0) return null;
  const length = polylineLength(stroke.points) || 1;
  return (
    <Polyline
      points={linePoints(stroke.points)}
      stroke={drawn < 1 ? current : done}
      strokeDasharray={[length, length]}
      strokeDashoffset={length * (1 - drawn)}
    />
  );
}
