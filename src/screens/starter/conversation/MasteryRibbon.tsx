import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  mark: string;
  title: string;
  detail: string;
  color: string;
}

/** What the learner will be able to do. */
export function MasteryRibbon({ mark, title, detail, color }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={[academyCard(colors), styles.card]}>
      <AcademyText style={[styles.mark, { color, backgroundColor: tint(color, '1f') }]}>{mark}</AcademyText>
      <View style={styles.texts}>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{title}</AcademyText>
        <AcademyText style={[styles.detail, { color: colors.ink2 }]}>{detail}</AcademyText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  mark: {
    minWidth: 40,
    lineHeight: 40,
    borderRadius: 12,
    paddingHorizontal: 8,
    overflow: 'hidden',
    fontSize: 15,
    fontWeight: '900',
    textAlign: 'center',
  },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '800' },
  detail: { fontSize: 13, lineHeight: 19 },
});
