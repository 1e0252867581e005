import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Polygon } from 'react-native-svg';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useGrowthSage } from '../kit/growthSage';
import { type AxisScore, RADAR_AXES } from './radarAxes';

const SIDE = 248;
const RADAR_RADIUS = 72;

const corner = ([x, y]: readonly [number, number], share: number) =>
  `${(x * share * RADAR_RADIUS).toFixed(2)},${(y * share * RADAR_RADIUS).toFixed(2)}`;

interface Props {
  axes: AxisScore[];
  selected?: string;
  weakest?: string;
  onSelect(key: string): void;
}

export function RadarChart({ axes, selected, weakest, onSelect }: Props) {
  const { colors, isDark } = useAppTheme();
  const { sage, sageInk } = useGrowthSage();
  const [bright, soft] = isDark
    ? ['rgba(255,255,255,0.07)', 'rgba(255,255,255,0.03)']
    : ['rgba(255,255,255,0.9)', 'rgba(255,255,255,0.4)'];
  const shareOf = ({ score = 0 }: AxisScore) => score / 100;
  const dotFill = (key: string) => {
    if (key !== selected) return sage;
    return key === weakest ? colors.amber : sageInk;
  };
  return (
    <View style={styles.box}>
      <Svg aria-hidden width={SIDE} height={SIDE} viewBox={`${-SIDE / 2} ${-SIDE / 2} ${SIDE} ${SIDE}`}>
        {[1, 0.75, 0.5, 0.25].map((share, ring) => (
          <Polygon
            key={share}
            points={RADAR_AXES.map(({ direction }) => corner(direction, share)).join(' ')}
            fill={ring % 2 === 1 ? bright : soft}
            stroke={colors.line}
          />
        ))}
        {axes.map(({ key, direction: [x, y] }) => (
          <Line key={key} x1={0} y1={0} x2={x * RADAR_RADIUS} y2={y * RADAR_RADIUS} stroke={colors.line} />
        ))}
        <Polygon
          points={axes.map((axis) => corner(axis.direction, shareOf(axis))).join(' ')}
          fill={tint(sage, '47')}
          stroke={sage}
          strokeWidth={2}
          strokeLinejoin="round"
        />
        {axes.map((axis) => (
          <Circle
            key={axis.key}
            cx={axis.direction[0] * shareOf(axis) * RADAR_RADIUS}
            cy={axis.direction[1] * shareOf(axis) * RADAR_RADIUS}
            r={axis.key === selected ? 6 : 3.5}
            fill={dotFill(axis.key)}
            stroke="#FFFFFF"
            strokeWidth={2}
          />
        ))}
      </Svg>
      {axes.map((axis) => (
        <AxisLabel key={axis.key} axis={axis} isOn={axis.key === selected} onSelect={onSelect} />
      ))}
    </View>
  );
}

function AxisLabel({ axis, isOn, onSelect }: { axis: AxisScore; isOn: boolean } & Pick<Props, 'onSelect'>) {
  const { colors, fonts } = useAppTheme();
  const { onFill } = useGrowthSage();
  const [x, y] = axis.direction;
  return (
    <Tap
      label={`${axis.fullLabel} ${axis.score ?? '—'}`}
      on={isOn}
      onPress={() => onSelect(axis.key)}
      style={[
        styles.label,
        { left: SIDE / 2 + x * 100 - 30, top: SIDE / 2 + y * 102 - 16 },
        isOn && { backgroundColor: colors.ink },
      ]}
    >
      <Text numberOfLines={1} style={[styles.name, { color: isOn ? onFill : colors.ink2 }]}>
        {axis.label}
      </Text>
      <Text style={[styles.score, { fontFamily: fonts.groteskBold, color: isOn ? onFill : colors.ink3 }]}>
        {axis.score ?? '—'}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  box: { width: SIDE, height: SIDE, alignSelf: 'center' },
  label: { position: 'absolute', width: 60, paddingVertical: 2, borderRadius: 10, alignItems: 'center' },
  name: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
  score: { fontSize: 10.5, lineHeight: 14 },
});
