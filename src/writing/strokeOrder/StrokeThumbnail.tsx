import { memo } from 'react';
import Svg, { G, Polyline } from 'react-native-svg';
import { linePoints } from './PolyCell';
import { penWidth } from './penWidth';
import type { StrokeOrderUnit } from './strokeOrderSource';
import { useDemoColors } from './useDemoColors';

interface Props {
  unit: StrokeOrderUnit;
  target: number;
}

/** The character as it stands once this stroke is written. */
export const StrokeThumbnail = memo(function StrokeThumbnail({ unit, target }: Props) {
  const { current, done, faint } = useDemoColors();
  const width = penWidth(unit.strokes.length) + 1;
  return (
    <Svg width="100%" height="100%" viewBox="-6 -6 112 112">
      <G fill="none" strokeLinecap="round" strokeLinejoin="round">
        {unit.strokes.map(({ index, points }) => (
          <Polyline
            key={index}
            points={linePoints(points)}
            stroke={index === target ? current : index < target ? done : faint}
            strokeWidth={index === target ? width * 1.25 : width}
          />
        ))}
      </G>
    </Svg>
  );
});
