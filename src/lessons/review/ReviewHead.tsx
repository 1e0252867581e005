import { StyleSheet, View } from 'react-native';
import { RotateCcw } from '../../ui/icons';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  eyebrow: string;
  title: string;
  hint?: string;
  isDue: boolean;
}

/** How the learner's reviews stand, in one glance. */
export function ReviewHead({ eyebrow, title, hint, isDue }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.tile, { backgroundColor: isDue ? colors.accent : colors.surfaceSoft }]}>
        <RotateCcw size={19} strokeWidth={2.3} color={isDue ? colors.onAccent : colors.ink3} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.small, { color: isDue ? colors.accentInk : colors.ink3 }]}>{eyebrow}</Text>
        <Text style={[styles.title, { color: colors.ink }]}>{title}</Text>
        {hint && (
          <Text numberOfLines={1} style={[styles.small, { color: colors.ink2 }]}>
            {hint}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: { width: 40, height: 40, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0 },
  small: { fontSize: 12.5, lineHeight: 18 },
  title: { fontSize: 15.5, lineHeight: 22, fontWeight: '800' },
});
