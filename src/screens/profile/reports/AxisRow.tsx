import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ArrowLeftRight, Grid3x3, type Icon, Layers, Pen, Users, Zap } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useGrowthSage } from '../kit/growthSage';
import { ProfileSageTrack } from '../kit/ProfileSageTrack';
import type { AxisScore } from './radarAxes';

const ICONS: Record<string, Icon | undefined> = {
  classroom: Users,
  vocabulary: Zap,
  match: ArrowLeftRight,
  write: Pen,
  origami: Layers,
  eliminate: Grid3x3,
};

interface Props {
  axis: AxisScore;
  isFirst: boolean;
  isOn: boolean;
  tag?: 'weak' | 'strong';
  onSelect(key: string): void;
}

export function AxisRow({ axis, isFirst, isOn, tag, onSelect }: Props) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const { sage, sageInk } = useGrowthSage();
  const { key, score } = axis;
  const Drawing = ICONS[key] ?? Zap;
  const color = tag === 'weak' ? colors.amber : sage;
  const tagLook =
    tag === 'weak'
      ? { color: colors.amberInk, backgroundColor: tint(colors.amber, '24') }
      : { color: sageInk, backgroundColor: tint(sage, '1F') };
  return (
    <Tap
      label={[axis.label, score ?? '—', tag && t(`profile.${tag}Tag`)].filter(Boolean).join(' ')}
      on={isOn}
      onPress={() => onSelect(key)}
      style={[
        styles.row,
        !isFirst && { borderTopWidth: hairline, borderTopColor: colors.line },
        isOn && { backgroundColor: tint(sage, '14') },
      ]}
    >
      <View style={[styles.tile, { backgroundColor: tint(color, '24') }]}>
        <Drawing color={color} size={16} strokeWidth={2.3} />
      </View>
      <View style={styles.copy}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={[styles.name, { color: colors.ink }]}>
            {axis.label}
          </Text>
          {tag && <Text style={[styles.tag, tagLook]}>{t(`profile.${tag}Tag`)}</Text>}
        </View>
        <ProfileSageTrack progress={(score ?? 0) / 100} color={color} />
      </View>
      <Text
        style={[
          styles.score,
          { fontFamily: fonts.groteskBold, color: score === undefined ? colors.ink3 : colors.ink },
        ]}
      >
        {score ?? '—'}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  tile: { width: 34, height: 34, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  copy: { flex: 1, minWidth: 0, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { fontSize: 13.5, lineHeight: 19, fontWeight: '700' },
  tag: {
    borderRadius: 8,
    overflow: 'hidden',
    paddingHorizontal: 7,
    fontSize: 10,
    lineHeight: 17,
    fontWeight: '700',
  },
  score: { minWidth: 28, fontSize: 16, lineHeight: 21, textAlign: 'right' },
});
