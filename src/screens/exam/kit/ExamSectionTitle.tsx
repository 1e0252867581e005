import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  title: string;
  meta?: string;
  /** Stand at the far end, the one plain and the other on a badge. */
  countText?: string;
  right?: string;
  /** A short stroke before the title. */
  tick?: boolean;
}

/** The heading of a list that fills its page. */
export function ExamSectionTitle({ title, meta, countText, right, tick = false }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      {tick && <View style={[styles.tick, { backgroundColor: colors.accent }]} />}
      <AcademyText role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
        {title}
      </AcademyText>
      <AcademyText numberOfLines={1} style={[styles.meta, { color: colors.ink3 }]}>
        {meta}
      </AcademyText>
      {countText ? <Num style={[styles.figure, { color: colors.ink3 }]}>{countText}</Num> : null}
      {right ? (
        <View style={[styles.badge, { backgroundColor: colors.glassBtn }]}>
          <Num style={[styles.figure, { color: colors.ink2 }]}>{right}</Num>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 6 },
  tick: { width: 3, height: 13, borderRadius: 1.5 },
  title: { flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '800' },
  meta: { flex: 1, fontSize: 10.5, lineHeight: 15 },
  figure: { fontSize: 11, fontWeight: '700' },
  badge: { borderRadius: 999, paddingHorizontal: 8, paddingVertical: 2 },
});
