import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export interface ExamStat {
  value: number | string;
  label: string;
  accent?: boolean;
}

/** Figures side by side; four stand two to a row. */
export function ExamStatStrip({ items }: { items: ExamStat[] }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.strip}>
      {items.map(({ value, label, accent }) => (
        <View
          key={label}
          style={[
            styles.tile,
            items.length > 3 && { flexBasis: 126 },
            {
              borderColor: colors.glassBorder,
              backgroundColor: accent ? colors.accentSoft : colors.glassSoft,
            },
          ]}
        >
          <Num style={[styles.value, { color: accent ? colors.accentInk : colors.ink }]}>{value}</Num>
          <AcademyText numberOfLines={1} style={[styles.label, { color: colors.ink3 }]}>
            {label}
          </AcademyText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: {
    flexGrow: 1,
    flexBasis: 92,
    minWidth: 92,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: hairline,
    borderRadius: radius.md,
  },
  value: { fontSize: 19, lineHeight: 25, fontWeight: '800' },
  label: { fontSize: 10.5, lineHeight: 15 },
});
