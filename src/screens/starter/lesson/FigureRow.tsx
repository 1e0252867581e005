import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

type Figure = readonly [label: string, value: string | number, color: string];

/** Figures of one width, side by side. */
export const FigureRow = ({ figures }: { figures: readonly Figure[] }) => (
  <View style={styles.row}>
    {figures.map(([label, value, color]) => (
      <RecapMetric key={label} label={label} value={value} color={color} />
    ))}
  </View>
);

interface Props {
  label: string;
  value: string | number;
  color: string;
}

function RecapMetric({ label, value, color }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={[academyCard(colors), styles.card]}>
      <Num style={{ fontSize: 20, lineHeight: 27, fontWeight: '800', color }}>{value}</Num>
      <AcademyText
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        style={{ fontSize: 12, lineHeight: 17, color: colors.ink3 }}
      >
        {label}
      </AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, alignSelf: 'stretch' },
  card: { flex: 1, alignItems: 'center', paddingVertical: 12, paddingHorizontal: 6, gap: 2 },
});
