import { Circle, Polygon, Rect } from 'react-native-svg';

const HEXAGON = [
  [0.5, 0],
  [0.933, 0.25],
  [0.933, 0.75],
  [0.5, 1],
  [0.067, 0.75],
  [0.067, 0.25],
] as const;

const STAR = Array.from({ length: 24 }, (_, k) => {
  const angle = ((15 * k - 90) * Math.PI) / 180;
  const distance = k % 2 === 0 ? 0.5 : 0.42;
  return [0.5 + distance * Math.cos(angle), 0.5 + distance * Math.sin(angle)] as const;
});

interface Props {
  tier: number;
  size: number;
  inset: number;
  fill: string;
  opacity?: number;
  /** Moves the drawing down by this much. */
  drop?: number;
}

/** The outline of a tier: a circle, a rounded square, a hexagon, a star. */
export function StickerShapeSvg({ tier, size, inset, fill, opacity, drop = 0 }: Props) {
  const width = size - 2 * inset;
  const paint = { fill, fillOpacity: opacity };
  if (tier <= 1) return <Circle cx={size / 2} cy={size / 2 + drop} r={width / 2} {...paint} />;
  if (tier === 2) {
    const corner = 0.3 * width;
    return (
      <Rect x={inset} y={inset + drop} width={width} height={width} rx={corner} ry={corner} {...paint} />
    );
  }
  const points = (tier === 3 ? HEXAGON : STAR)
    .map(([x, y]) => `${(inset + x * width).toFixed(2)},${(inset + y * width + drop).toFixed(2)}`)
    .join(' ');
  return <Polygon points={points} {...paint} />;
}
