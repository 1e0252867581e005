import { StyleSheet, View } from 'react-native';
import { ChevronRight, type Icon } from '../../../ui/icons';
import { RowText } from '../../../ui/sheet/SheetRow';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { alpha, SAGE } from '../device/palette';
import { RadioPressable } from '../device/RadioPressable';

interface Props {
  Icon: Icon;
  title: string;
  onPress(): void;
  detail?: string;
  tint?: string;
  filled?: boolean;
  trailing?: string | number;
}

/** An entry of a menu, with its sign on a tinted tile. */
export function MenuRow({ Icon, title, onPress, detail, tint = SAGE, filled, trailing }: Props) {
  const { colors } = useAppTheme();
  return (
    <RadioPressable
      label={title}
      hint={detail}
      onPress={onPress}
      style={styles.row}
      pressedStyle={{ opacity: 0.6 }}
    >
      <View style={[styles.tile, { backgroundColor: alpha(tint, 0.12) }]}>
        <Icon color={tint} size={16} strokeWidth={2.2} fill={filled ? tint : 'none'} />
      </View>
      <RowText title={title} subtitle={detail} />
      {trailing === undefined ? null : (
        <Text style={[styles.trailing, { color: colors.ink3 }]}>{trailing}</Text>
      )}
      <ChevronRight color={colors.ink3} size={15} strokeWidth={2.2} />
    </RadioPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 9,
  },
  tile: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  trailing: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
});
