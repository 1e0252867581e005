import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChevronRight, type Icon } from '../../../ui/icons';
import { Spinner } from '../../../ui/Spinner';
import { rowPressedFill } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  icon: Icon;
  fill: string;
  title: string;
  /** Read by a screen reader instead of the title. */
  label?: string;
  hint?: string;
  pending?: boolean;
  onPress(): void;
  /** Stands outside the pressable row. Without it there is a chevron. */
  beside?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A way on from the list of books. */
export function PickerRow({
  icon: Sign,
  fill,
  title,
  label = title,
  hint,
  pending,
  beside,
  ...props
}: Props) {
  const { colors, isDark } = useAppTheme();
  return (
    <View style={[styles.frame, props.style]}>
      <Tap
        label={label}
        busy={pending}
        onPress={props.onPress}
        style={styles.row}
        pressedStyle={rowPressedFill(isDark)}
      >
        <View style={[styles.tile, { backgroundColor: fill }]}>
          <Sign color="#FFFFFF" size={17} strokeWidth={2.2} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, { color: colors.ink }]}>
            {title}
          </Text>
          {hint ? (
            <Text numberOfLines={2} style={[styles.hint, { color: colors.ink3 }]}>
              {hint}
            </Text>
          ) : null}
        </View>
        {pending && <Spinner silent size="small" color={colors.ink3} />}
        {!pending && !beside && <ChevronRight color={colors.inkFaint} size={15} strokeWidth={2.4} />}
      </Tap>
      {beside}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', paddingRight: 14 },
  row: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingLeft: 14,
    paddingVertical: 10,
  },
  tile: { width: 34, height: 34, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
  hint: { fontSize: 11.5, lineHeight: 16 },
});
