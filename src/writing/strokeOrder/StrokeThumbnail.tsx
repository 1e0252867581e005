import { memo } from 'react';
import Svg, { G, Path, Polyline } from 'react-native-svg';
import { LetterInk } from '../thai/LetterInk';
import { thaiInkFull } from '../thai/thaiInk';
import { linePoints } from './PolyCell';
import { penWidth } from './penWidth';
import type { PolyUnit, StrokeOrderUnit, ThaiUnit } from './strokeOrderSource';
import { thaiViewBox } from './ThaiCell';
import { useDemoColors } from './useDemoColors';

interface Props<Unit> {
  unit: Unit;
  target: number;
}

/** The character as it stands once this stroke is written. */
export const StrokeThumbnail = memo(function StrokeThumbnail({ unit, target }: Props<StrokeOrderUnit>) {
  return unit.kind === 'poly' ? (
    <PolyThumbnail unit={unit} target={target} />
  ) : (
    <ThaiThumbnail unit={unit} target={target} />
  );
});

function PolyThumbnail({ unit, target }: Props<PolyUnit>) {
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
}

function ThaiThumbnail({ unit, target }: Props<ThaiUnit>) {
  const { current, done, faint } = useDemoColors();
  return (
    <Svg width="100%" height="100%" viewBox={thaiViewBox(unit, 0.06)}>
      {unit.glyphs.map(({ transform, outline, strokes }) => (
        <G key={transform}>
          <Path transform={transform} d={outline} fill={faint} />
          <LetterInk outline={outline} transform={transform}>
            {strokes
              .filter(({ index }) => index <= target)
              .map(({ index, ink }) => (
                <Path key={index} d={thaiInkFull(ink)} fill={index === target ? current : done} />
              ))}
          </LetterInk>
        </G>
      ))}
    </Svg>
  );
}
