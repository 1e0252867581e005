import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRight, type Icon } from '../../../ui/icons';
import { rowPressedFill, tint as wash } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  icon: Icon;
  /** The colour of the icon; the square behind it is a lighter tint of it. */
  tint: string;
  title: string;
  value?: string;
  onPress(): void;
}

export function LibraryRow({ icon: Sign, tint, title, value, onPress }: Props) {
  const { colors, isDark } = useAppTheme();
  return (
    <Tap
      label={title}
      value={value}
      onPress={onPress}
      style={styles.row}
      pressedStyle={rowPressedFill(isDark)}
    >
      <IconSquare tint={tint}>
        <Sign color={tint} size={17} strokeWidth={2.1} />
      </IconSquare>
      <Text numberOfLines={1} style={[styles.title, { color: colors.ink }]}>
        {title}
      </Text>
      {value ? <Text style={[styles.value, { color: colors.ink3 }]}>{value}</Text> : null}
      <ChevronRight color={colors.inkFaint} size={15} strokeWidth={2.4} />
    </Tap>
  );
}

export const IconSquare = ({ tint, children }: { tint: string; children: ReactNode }) => (
  <View style={[styles.square, { backgroundColor: wash(tint, '24') }]}>{children}</View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 14 },
  square: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  value: { fontSize: 12.5, lineHeight: 18 },
});
