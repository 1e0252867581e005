import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  label: string;
  /** A paragraph each. */
  texts: string[];
  /** The color of the ground; without it the texts stand on the card. */
  tone?: string;
}

export function ExamExplanationBlock({ label, texts, tone }: Props) {
  const { colors } = useAppTheme();
  if (texts.length === 0) return null;
  return (
    <View style={[styles.block, tone !== undefined && [styles.washed, { backgroundColor: tone }]]}>
      <AcademyText style={[styles.label, { color: colors.ink3 }]}>{label}</AcademyText>
      {texts.map((text) => (
        <AcademyText key={text} style={[styles.text, { color: colors.ink }]}>
          {text}
        </AcademyText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  washed: { padding: 11, borderRadius: 12 },
  label: { fontSize: 11.5, lineHeight: 16, fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 22 },
});
