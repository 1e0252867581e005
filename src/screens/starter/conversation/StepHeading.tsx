import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import { ON_TINT, SAGE } from '../../../lessons/kit/academyTints';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  number: number;
  title: string;
  subtitle?: string;
}

export function StepHeading({ number, title, subtitle }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <Num style={styles.number}>{twoDigits(number)}</Num>
      </View>
      <View style={styles.texts}>
        <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
          {title}
        </AcademyText>
        {subtitle ? (
          <AcademyText style={[styles.subtitle, { color: colors.ink2 }]}>{subtitle}</AcademyText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  badge: {
    width: 34,
    height: 34,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: SAGE,
  },
  number: { color: ON_TINT, fontSize: 13, fontWeight: '700' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '900' },
  subtitle: { fontSize: 14, lineHeight: 21 },
});
