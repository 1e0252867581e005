import { StyleSheet, View } from 'react-native';
import { AcademyText, useAcademyContent } from '../../ui/AcademyText';
import { numeric } from '../../ui/Num';
import { academyCard } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  eyebrow: string;
  value: number | string;
  unit?: string;
  sub: string;
  accent: string;
  onPress?: () => void;
}

/**
 * One figure, as wide as the others in its row.
 * @public So far, figures stand in the heads of the panes.
 */
export function StatHalfCard({ eyebrow, value, unit = '', sub, accent, onPress }: Props) {
  const { colors } = useAppTheme();
  const say = useAcademyContent();
  const after = unit && ` ${unit}`;
  const label = `${say(eyebrow)} ${value}${say(unit)}`;
  const style = [academyCard(colors), styles.card];
  const content = (
    <>
      <AcademyText style={[styles.eyebrow, { color: accent }]}>{eyebrow}</AcademyText>
      <AcademyText style={[styles.value, numeric as object, { color: colors.ink }]}>
        {String(value)}
        {unit ? <AcademyText style={[styles.unit, { color: colors.inkFaint }]}>{after}</AcademyText> : null}
      </AcademyText>
      <AcademyText numberOfLines={1} style={[styles.sub, { color: colors.ink3 }]}>
        {sub}
      </AcademyText>
    </>
  );
  return onPress ? (
    <Tap label={label} onPress={onPress} style={style}>
      {content}
    </Tap>
  ) : (
    <View role="group" aria-label={label} style={style}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, padding: 14, gap: 4 },
  eyebrow: {
    fontSize: 11,
    lineHeight: 15,
    fontWeight: '700',
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
  value: { fontSize: 24, lineHeight: 31, fontWeight: '800' },
  unit: { fontSize: 12, fontWeight: '600' },
  sub: { fontSize: 12, lineHeight: 17 },
});
