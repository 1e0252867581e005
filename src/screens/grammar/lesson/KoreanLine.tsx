/*
 * Stacks a tappable sentence, an optional reading and the meaning, which is also handed to the
 * tappable line as its translation.
 */
import { StyleSheet, View } from 'react-native';
import { StarterTappableLine } from '../../../lessons/kit/StarterTappableLine';
import { AcademyText } from '../../../ui/AcademyText';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  text: string;
  /**
   * RuleStep passes none, so its lines show only the sentence and the meaning.
   */
  reading?: string;
  meaning: string;
}

/** A Korean sentence whose words can be tapped, how it is read, and what it means. */
export function KoreanLine({ text, reading, meaning }: Props) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={styles.line}>
      <StarterTappableLine
        text={text}
        translation={meaning}
        style={[styles.text, { color: colors.ink, fontFamily: fonts.content }]}
      />
      {reading && (
        <Text style={[styles.reading, { color: colors.ink3, fontFamily: fonts.grotesk }]}>{reading}</Text>
      )}
      <AcademyText style={[styles.meaning, { color: colors.ink2 }]}>{meaning}</AcademyText>
    </View>
  );
}

/**
 * In `line`, flex 1 fills the rest of the row that the column stands in, and minWidth 0 lets it
 * shrink below the width of its text.
 */
const styles = StyleSheet.create({
  line: { flex: 1, minWidth: 0, gap: 2 },
  text: { fontSize: 18, lineHeight: 27, fontWeight: '700' },
  reading: { fontSize: 12, lineHeight: 17 },
  meaning: { fontSize: 14, lineHeight: 21 },
});
