import { StyleSheet, View } from 'react-native';
import { ChevronRight } from './icons';
import { Tap } from './Tap';
import { Text } from './Text';
import { hairline, radius } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

interface Props {
  /** What kind of page it is, above its name. */
  eyebrow?: string;
  label: string;
  sub?: string;
  onPress?: () => void;
}

/** A row that leads somewhere. */
export function NavRow({ eyebrow, label, sub, onPress }: Props) {
  const { colors } = useAppTheme();
  return (
    <Tap
      onPress={onPress}
      style={[styles.row, { borderColor: colors.glassBorder, backgroundColor: colors.glassSoft }]}
      pressedStyle={{ backgroundColor: colors.glassStrong }}
    >
      <View style={styles.text}>
        {eyebrow && <Text style={[styles.eyebrow, { color: colors.accentInk }]}>{eyebrow}</Text>}
        <Text style={[styles.label, { color: colors.ink }]}>{label}</Text>
        {sub ? <Text style={[styles.sub, { color: colors.ink3 }]}>{sub}</Text> : null}
      </View>
      <ChevronRight color={colors.inkFaint} size={18} strokeWidth={2} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: radius.md,
    borderWidth: hairline,
  },
  text: { flex: 1, minWidth: 0 },
  eyebrow: { fontSize: 10.5, fontWeight: '800', letterSpacing: 0.5 },
  label: { fontSize: 13.5, fontWeight: '700', letterSpacing: -0.2 },
  sub: { marginTop: 2, fontSize: 11 },
});
