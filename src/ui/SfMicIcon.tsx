import Svg, { Path, Rect } from 'react-native-svg';

interface Props {
  color?: string;
  size?: number;
  filled?: boolean;
}

export function SfMicIcon({ color, size = 24, filled = false }: Props) {
  const line = { stroke: color, strokeWidth: 1.9, strokeLinecap: 'round' } as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Rect x={8.6} y={2.6} width={6.8} height={12.2} rx={3.4} fill={filled ? color : 'none'} {...line} />
      <Path d="M5.2 11.4a6.8 6.8 0 0 0 13.6 0" {...line} />
      <Path d="M12 18.4v3" {...line} />
    </Svg>
  );
}
