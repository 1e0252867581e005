import { StyleSheet, View } from 'react-native';
import { AcademyText, useAcademyContent } from '../../ui/AcademyText';
import type { Icon } from '../../ui/icons';
import { academyCard } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Chip {
  icon: Icon;
  label: string;
  onPress(): void;
}

/**
 * Short ways to other places, in one row.
 * @public So far, ways beside a route are `AcademyToolTile`.
 */
export function QuickChips({ items }: { items: readonly Chip[] }) {
  const { colors } = useAppTheme();
  const say = useAcademyContent();
  return (
    <View style={styles.row}>
      {items.map(({ icon: Mark, label, onPress }) => (
        <Tap key={label} label={say(label)} onPress={onPress} style={[academyCard(colors), styles.chip]}>
          <Mark size={14} strokeWidth={2.2} color={colors.ink3} />
          <AcademyText style={[styles.label, { color: colors.ink3 }]}>{label}</AcademyText>
        </Tap>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 36, paddingHorizontal: 14 },
  label: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
});
