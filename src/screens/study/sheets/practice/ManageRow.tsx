import { StyleSheet, View } from 'react-native';
import { ChevronRight, type Icon } from '../../../../ui/icons';
import { rowPressedFill } from '../../../../ui/styleHelpers';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';

interface Props {
  icon: Icon;
  title: string;
  badge?: string;
  detail?: string;
  trailing?: string;
  /** The colour of the icon's tile. */
  tint: string;
  onPress(): void;
}

export function ManageRow({ icon: Sign, title, badge, detail, trailing, tint, onPress }: Props) {
  const { colors, isDark } = useAppTheme();
  return (
    <Tap
      label={title}
      hint={detail}
      onPress={onPress}
      style={styles.row}
      pressedStyle={rowPressedFill(isDark)}
    >
      <View style={[styles.tile, { backgroundColor: tint }]}>
        <Sign size={17} strokeWidth={2.2} color="#FFFFFF" />
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={[styles.title, { color: colors.ink }]}>{title}</Text>
          {badge ? (
            <View style={[styles.badge, { backgroundColor: colors.accentSoft }]}>
              <Text style={[styles.badgeText, { color: colors.accentInk }]}>{badge}</Text>
            </View>
          ) : null}
        </View>
        {detail ? <Text style={[styles.detail, { color: colors.ink3 }]}>{detail}</Text> : null}
      </View>
      {trailing ? <Text style={[styles.detail, { color: colors.ink3 }]}>{trailing}</Text> : null}
      <ChevronRight size={14} strokeWidth={2.6} color={colors.inkFaint} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 58,
    paddingHorizontal: 14,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  tile: { width: 34, height: 34, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  badge: { borderRadius: 6, paddingHorizontal: 5, paddingVertical: 1 },
  badgeText: { fontSize: 10, lineHeight: 14, fontWeight: '700' },
  detail: { fontSize: 11.5, lineHeight: 16 },
});
