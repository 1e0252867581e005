import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import type { RoutePalette } from './routePalette';
import type { RouteRow } from './routeRows';

const DOT_AT = 24;

interface Props {
  row: RouteRow;
  palette: RoutePalette;
  /** How far the middle of its dot lies below the row's top. */
  depth?: number;
  dot?: ReactNode;
  children: ReactNode;
  ref?: Ref<View>;
}

/** One stop of the line: the rail at its left, and what it says. */
export function RailRow({ row, palette, depth = DOT_AT, dot, children, ref }: Props) {
  return (
    <View ref={ref} style={styles.row}>
      <View aria-hidden style={styles.rail}>
        <Segment kind={row.top} palette={palette} style={{ top: 0, height: DOT_AT }} />
        <Segment kind={row.bottom} palette={palette} style={{ top: DOT_AT, bottom: 0 }} />
        <View style={[styles.dot, { top: depth - DOT_BOX / 2 }]}>{dot}</View>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

interface SegmentProps {
  kind: string;
  palette: RoutePalette;
  style: { top: number; height?: number; bottom?: number };
}

function Segment({ kind, palette, style }: SegmentProps) {
  if (kind === 'none') return null;
  if (kind !== 'dashed') return <View style={[styles.segment, style, { backgroundColor: kind }]} />;
  return (
    <View style={[styles.segment, style]}>
      <Svg width={4} height="100%">
        <Line x1={2} y1={0} x2={2} y2="100%" stroke={palette.dash} strokeWidth={4} strokeDasharray="5 5" />
      </Svg>
    </View>
  );
}

const DOT_BOX = 54;

const styles = StyleSheet.create({
  row: { paddingLeft: 50, paddingRight: 14 },
  rail: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 40, pointerEvents: 'none' },
  segment: { position: 'absolute', left: 18, width: 4, overflow: 'hidden' },
  dot: {
    position: 'absolute',
    left: 20 - DOT_BOX / 2,
    width: DOT_BOX,
    height: DOT_BOX,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { minWidth: 0 },
});
