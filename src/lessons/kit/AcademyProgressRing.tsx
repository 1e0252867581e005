import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Num } from '../../ui/Num';

interface Props {
  percent: number;
  size?: number;
  stroke?: number;
  color: string;
  trackColor: string;
  textColor: string;
  /** In place of the percentage. */
  children?: ReactNode;
}

export function AcademyProgressRing(props: Props) {
  const { percent, size = 58, stroke = 4, color, trackColor, textColor, children } = props;
  const share = Math.min(100, Math.max(0, percent));
  const centre = size / 2;
  const label = `${Math.round(share)}%`;
  const r = (size - stroke) / 2;
  const around = 2 * Math.PI * r;
  const circle = { cx: centre, cy: centre, r, strokeWidth: stroke, fill: 'none' };
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <Svg width={size} height={size} style={{ position: 'absolute' }}>
        <Circle {...circle} stroke={trackColor} />
        {share > 0 && (
          <Circle
            {...circle}
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={[(around * share) / 100, around]}
            transform={`rotate(-90 ${centre} ${centre})`}
          />
        )}
      </Svg>
      {children ?? (
        <Num style={{ fontSize: size <= 48 ? 9.5 : 12, fontWeight: '700', color: textColor }}>{label}</Num>
      )}
    </View>
  );
}
