import Svg, { Path } from 'react-native-svg';

interface Props {
  color?: string;
  size?: number;
  strokeWidth?: number;
}

/** The back chevron of page headers. */
export function SfChevronLeftIcon({ color, size = 24, strokeWidth = 2.9 }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path
        d="M14.8 4.8 7.6 12l7.2 7.2"
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
