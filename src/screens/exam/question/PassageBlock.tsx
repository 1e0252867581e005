import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { FileText } from '../../../ui/icons';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { QuestionText } from './QuestionText';

/** The text that one or several questions are about. */
export function PassageBlock({ title, text }: { title: string; text: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.box, { backgroundColor: colors.glassSoft, borderColor: colors.glassLine }]}>
      <View style={styles.head}>
        <FileText size={13} strokeWidth={2.3} color={colors.ink3} />
        <AcademyText style={[styles.title, { color: colors.ink3 }]}>{title}</AcademyText>
      </View>
      <QuestionText isForeign text={text} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, gap: 8, borderRadius: 14, borderWidth: hairline },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { fontSize: 11.5, lineHeight: 16, fontWeight: '700' },
  text: { fontSize: 15, lineHeight: 26 },
});
