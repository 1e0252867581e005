import { memo, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop } from 'react-native-svg';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StickerShapeSvg } from './StickerShapeSvg';
import { StickerShine } from './StickerShine';
import { type GradientStop, greyOf, STICKER_INK, seriesStyle } from './stickerInk';
import { clampTier, TIER_NUMERALS, TIERS } from './stickerTiers';

interface Props {
  series: string;
  /** 0 is locked. */
  tier: number;
  size?: number;
  /** The tilt in degrees. */
  rotation?: number;
  /** A faded preview of what is still to come. */
  ghost?: boolean;
  hideNumeral?: boolean;
}

const GREY = '#8A8A8A';
const SMALLEST_WITH_NUMERAL = 44;

/** Shape and border tell the tier, icon and colour the series. */
export const StickerBadge = memo(function StickerBadge(props: Props) {
  const { size = 54, rotation = 0, ghost = false } = props;
  const tier = clampTier(props.tier);
  const turn = { width: size, height: size, transform: [{ rotate: `${rotation}deg` }] };
  return (
    <View aria-hidden style={[turn, tier > 0 && ghost && styles.ghost]}>
      {tier === 0 ? (
        <Locked series={props.series} size={size} />
      ) : (
        <Earned {...props} tier={tier} size={size} />
      )}
    </View>
  );
});

function Locked({ series, size }: { series: string; size: number }) {
  const { isDark } = useAppTheme();
  const { icon: Drawing } = seriesStyle(series);
  const ink = isDark ? '#8A8274' : STICKER_INK.dashed;
  return (
    <View
      style={[
        styles.centre,
        {
          borderRadius: size / 2,
          borderWidth: size > 40 ? 1.5 : 1.2,
          borderStyle: 'dashed',
          borderColor: ink,
          backgroundColor: isDark ? '#2A2723' : 'rgba(255,255,255,0.55)',
        },
      ]}
    >
      <Drawing color={ink} size={0.38 * size} strokeWidth={2} />
    </View>
  );
}

interface EarnedProps extends Props {
  size: number;
}

function Earned({ series, tier, size, ghost = false, hideNumeral = false }: EarnedProps) {
  const id = useId();
  const { isDark } = useAppTheme();
  const { icon: Drawing, color } = seriesStyle(series);
  const look = TIERS[clampTier(tier) - 1] ?? TIERS[0];
  const drop = Math.max(1, 0.04 * size);
  const face = ghost ? look.face(greyOf(color), GREY) : look.face(color, color);
  return (
    <>
      <Svg width={size} height={size + drop + 1} style={styles.drawing}>
        <Defs>
          <Paint id={`${id}rim`} stops={look.rim} from={[0, 0]} to={[1, 1]} />
          <Paint id={`${id}face`} stops={face} from={[0.1, 0]} to={[0.9, 1]} />
        </Defs>
        {!ghost && (
          <StickerShapeSvg
            tier={tier}
            size={size}
            inset={0.012 * size}
            fill={STICKER_INK.ink}
            opacity={isDark ? 0.34 : 0.16}
            drop={drop}
          />
        )}
        <StickerShapeSvg tier={tier} size={size} inset={0} fill={paintOf(look.rim, `${id}rim`)} />
        <StickerShapeSvg
          tier={tier}
          size={size}
          inset={look.faceInset * size}
          fill={paintOf(face, `${id}face`)}
        />
      </Svg>
      <View style={styles.centre}>
        <Drawing color={STICKER_INK.paper} size={look.iconSize * size} strokeWidth={2.4} />
      </View>
      {tier === 4 && !ghost && <StickerShine size={size} inset={0.18 * size} />}
      {size >= SMALLEST_WITH_NUMERAL && !hideNumeral && (
        <View style={[styles.numeralRow, { bottom: tier === 4 ? -1 : -4 }]}>
          <View style={[styles.numeral, { backgroundColor: look.chip }]}>
            <Text style={[styles.numeralText, { color: look.chipInk }]}>
              {TIER_NUMERALS[clampTier(tier)]}
            </Text>
          </View>
        </View>
      )}
    </>
  );
}

const paintOf = (stops: readonly GradientStop[], id: string): string =>
  stops.length > 1 ? `url(#${id})` : (stops[0]?.[1] ?? 'none');

interface PaintProps {
  id: string;
  stops: readonly GradientStop[];
  from: [number, number];
  to: [number, number];
}

function Paint({ id, stops, from, to }: PaintProps) {
  if (stops.length < 2) return null;
  return (
    <LinearGradient id={id} x1={from[0]} y1={from[1]} x2={to[0]} y2={to[1]}>
      {stops.map(([offset, color]) => (
        <Stop key={offset} offset={offset} stopColor={color} />
      ))}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  ghost: { opacity: 0.32 },
  drawing: { position: 'absolute', left: 0, top: 0 },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  numeralRow: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  numeral: {
    minWidth: 18,
    height: 14,
    paddingHorizontal: 5,
    borderRadius: 7,
    borderWidth: 0.5,
    borderColor: 'rgba(255,255,255,0.8)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  numeralText: { fontFamily: 'SpaceGrotesk-Bold', fontSize: 8.5, lineHeight: 12 },
});
