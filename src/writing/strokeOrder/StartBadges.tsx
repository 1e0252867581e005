import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Text as SvgText } from 'react-native-svg';
import { fontStack } from '../../platform/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import type { StrokePoint } from '../strokes/koreanStrokeScript';
import { FOCUS_VIEW } from './FocusGrid';
import type { StrokeOrderPlayer } from './StrokeOrderPlayer';
import type { StrokeOrderUnit } from './strokeOrderSource';
import { useDemoColors } from './useDemoColors';
import { usePlayerValue } from './usePlayerValue';

/** With more of them the numbers hide the strokes. */
const MOST_BADGES = 10;

interface Props {
  unit: StrokeOrderUnit;
  player: StrokeOrderPlayer;
  stroke: number;
}

/** Where each stroke begins, with its number. */
export function StartBadges({ unit, player, stroke }: Props) {
  const first = unit.strokes[0]?.index ?? 0;
  const all: StrokeOrderUnit['strokes'] = unit.strokes;
  const badges = all.length > MOST_BADGES ? all.filter(({ index }) => index === stroke) : all;
  return (
    <Svg style={StyleSheet.absoluteFill} viewBox={FOCUS_VIEW}>
      {badges.map(({ index, start }) => (
        <StartBadge
          key={index}
          at={start}
          index={index}
          number={index - first + 1}
          player={player}
          isShown={index === stroke}
        />
      ))}
    </Svg>
  );
}

interface BadgeProps {
  at?: StrokePoint;
  index: number;
  number: number;
  player: StrokeOrderPlayer;
  isShown: boolean;
}

function StartBadge({ at, index, number, player, isShown }: BadgeProps) {
  const { isDark, colors, fonts } = useAppTheme();
  const { current, onCurrent, faint } = useDemoColors();
  const hasBegun = usePlayerValue(player, () => player.progress(index) > 0);
  if (!at || !(isShown || hasBegun)) return null;
  const [x, y] = at;
  const quiet = isDark ? '#2A2722' : '#FBFAF7';
  return (
    <G>
      <Circle
        cx={x}
        cy={y}
        r={4.2}
        fill={isShown ? current : quiet}
        stroke={isShown ? undefined : faint}
        strokeWidth={0.5}
      />
      <SvgText
        x={x}
        y={y + 1.75}
        fontSize={5}
        fontWeight="700"
        fontFamily={fontStack(fonts.latinBold)}
        textAnchor="middle"
        fill={isShown ? onCurrent : colors.ink2}
      >
        {number}
      </SvgText>
    </G>
  );
}
