import Svg, { Line, Path } from 'react-native-svg';
import type { InkStroke, InkTrace } from '../../core/records/ink';
import { useAppTheme } from '../../ui/theme/useAppTheme';

const linePath = ([xs, ys]: InkStroke) => xs.map((x, i) => `${i ? 'L' : 'M'}${x} ${ys[i]}`).join('');

interface Props {
  ink: InkTrace;
  size: number;
  grid?: boolean;
}

/** A piece of handwriting as a small picture, at the place it had on the pad. */
export function InkGlyph({ ink, size, grid = true }: Props) {
  const { colors } = useAppTheme();
  const width = Math.max(1, ink.width);
  const height = Math.max(1, ink.height);
  const cross = { stroke: colors.line2, strokeWidth: width / 90, strokeDasharray: `${width / 40}` };
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${width} ${height}`}>
      {grid && <Line x1={width / 2} y1={0} x2={width / 2} y2={height} {...cross} />}
      {grid && <Line x1={0} y1={height / 2} x2={width} y2={height / 2} {...cross} />}
      {ink.strokes.map((stroke, i) => (
        <Path
          // biome-ignore lint/suspicious/noArrayIndexKey: a stroke is its place in the order of writing.
          key={i}
          d={linePath(stroke)}
          stroke={colors.ink}
          strokeWidth={Math.max(3, width / 55)}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      ))}
    </Svg>
  );
}
