import { StyleSheet, View } from 'react-native';
import { StampTile } from '../../../lessons/kit/StampTile';
import { AcademyText } from '../../../ui/AcademyText';
import { GradientPill } from '../../../ui/GradientPill';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  /** One character for the stamp. */
  mark: string;
  eyebrow: string;
  title: string;
  body: string;
  /** The button stands below only with both. */
  action?: string;
  onPress?: () => void;
}

/** Shown instead of the whole pane where a language has no exams yet. */
export function ExamSetupCard({ mark, eyebrow, title, body, action, onPress }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={[academyCard(colors), styles.card]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <AcademyText style={[styles.eyebrow, { color: colors.amberInk }]}>{eyebrow}</AcademyText>
          <AcademyText role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
            {title}
          </AcademyText>
          <AcademyText style={[styles.body, { color: colors.ink3 }]}>{body}</AcademyText>
        </View>
        <StampTile mark={mark} size="lg" />
      </View>
      {action && onPress && <GradientPill label={action} height={44} onPress={onPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, padding: 18 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  texts: { flex: 1, minWidth: 0, gap: 5 },
  eyebrow: { fontSize: 11.5, lineHeight: 16, fontWeight: '800' },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '800' },
  body: { fontSize: 13, lineHeight: 20 },
});
