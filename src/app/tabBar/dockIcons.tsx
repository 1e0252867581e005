import type { ReactNode } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';

export interface DockIconProps {
  color: string;
  size?: number;
  strokeWidth?: number;
}

function Drawing({ color, size = 24, strokeWidth = 1.6, children }: DockIconProps & { children: ReactNode }) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {children}
    </Svg>
  );
}

/** A stack of word cards. */
export const StudyDockIcon = (props: DockIconProps) => (
  <Drawing {...props}>
    <Path d="M8.6 3.4h6.8" />
    <Path d="M6 7.2c.2-.6.8-1 1.4-1h9.2c.6 0 1.2.4 1.4 1" />
    <Rect x={3.6} y={9.6} width={16.8} height={11} rx={3.2} />
  </Drawing>
);

/** Headphones. */
export const RadioDockIcon = (props: DockIconProps) => (
  <Drawing {...props}>
    <Path d="M4 15.2V12a8 8 0 0 1 16 0v3.2" />
    <Rect x={3.2} y={13.4} width={4.4} height={7} rx={2.1} />
    <Rect x={16.4} y={13.4} width={4.4} height={7} rx={2.1} />
  </Drawing>
);

/** A book with its lines. */
export const AcademyDockIcon = ({ color, size }: DockIconProps) => (
  <Drawing color={color} size={size}>
    <Rect x={4} y={3.4} width={16} height={17.2} rx={3} />
    <Path d="M8 3.6v16.8" />
    <Path d="M11.4 8h5.2M11.4 11.6h5.2M11.4 15.2h3.2" strokeWidth={1.45} />
  </Drawing>
);
