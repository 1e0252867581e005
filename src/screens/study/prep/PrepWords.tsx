import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StudyPrepWord } from '../controller/session';

interface Props {
  words: StudyPrepWord[];
  total: number;
  revealed: number;
}

/** Placeholders of uneven width look like words. */
const WIDTHS = [26, 30, 26, 26, 26, 26, 26, 26, 14, 14];

/** The day's words as they come in: a strip of pieces, and the words themselves. */
export function PrepWords({ words, total, revealed }: Props) {
  const { colors, fonts } = useAppTheme();
  const places = Array.from({ length: total }, (_, i) => {
    const word = i < revealed ? words[i] : undefined;
    return { i, word, color: words[i]?.isReview ? colors.blue : colors.green };
  });
  return (
    <>
      <View aria-hidden style={styles.strip}>
        {places.map(({ i, color }) => (
          <View
            key={i}
            style={[styles.piece, { backgroundColor: i < revealed ? color : colors.glassLine }]}
          />
        ))}
      </View>
      <View style={styles.chips}>
        {places.map(({ i, word, color }) => (
          <View
            key={i}
            style={[
              styles.chip,
              word
                ? { backgroundColor: tint(color, '1a') }
                : { backgroundColor: colors.glassLine, minWidth: 22 + (WIDTHS[i % WIDTHS.length] ?? 0) },
            ]}
          >
            {word && (
              <Text
                lang={getLearningLanguage()}
                style={[styles.word, { color, fontFamily: fonts.contentMedium }]}
              >
                {word.word}
              </Text>
            )}
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { marginTop: 22, flexDirection: 'row', gap: 3 },
  piece: { flex: 1, height: 5, borderRadius: 2.5 },
  chips: { marginTop: 18, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 7 },
  chip: { height: 30, borderRadius: 15, paddingHorizontal: 11, justifyContent: 'center' },
  word: { fontSize: 13.5, lineHeight: 19 },
});
