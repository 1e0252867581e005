import Svg, { Path } from 'react-native-svg';

interface Props {
  color?: string;
  size?: number;
  filled?: boolean;
}

const BODY =
  'M3.6 9.6a1 1 0 0 1 1-1h2.7l4.1-3.4a.8.8 0 0 1 1.3.6v12.4a.8.8 0 0 1-1.3.6l-4.1-3.4H4.6a1 1 0 0 1-1-1V9.6z';
const WAVES = ['M15.6 9.2a4.2 4.2 0 0 1 0 5.6', 'M18.3 6.6a7.8 7.8 0 0 1 0 10.8'];

export function SfSpeakerIcon({ color, size = 24, filled = true }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path
        d={BODY}
        fill={filled ? color : 'none'}
        stroke={color}
        strokeWidth={filled ? 0.6 : 1.9}
        strokeLinejoin="round"
      />
      {WAVES.map((wave) => (
        <Path key={wave} d={wave} stroke={color} strokeWidth={1.9} strokeLinecap="round" />
      ))}
    </Svg>
  );
}
