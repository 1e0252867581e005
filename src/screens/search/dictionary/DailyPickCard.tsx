import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { DailyPick } from '../../../core/records/search';
import { linesFor } from '../../../ui/linesFor';
import { ReadingText } from '../../../ui/ReadingText';
import { contentCardShadow } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WholeTap } from '../../../ui/WholeTap';
import { RowBadge } from '../rows/ResultList';
import { useMeaning } from '../rows/useMeaning';

/** The word of the day, with a sentence. */
export function DailyPickCard({ pick: { word, example }, onPress }: { pick: DailyPick; onPress(): void }) {
  const language = useLearningLanguage();
  const { colors, fonts } = useAppTheme();
  const meaning = useMeaning();
  const exampleMeaning = example ? meaning.ofSentence(example) : '';
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: colors.surface, borderColor: colors.line },
        contentCardShadow(),
      ]}
    >
      <WholeTap label={word.word} lang={language} borderRadius={radius.heroCard} onPress={onPress} />
      <Text
        aria-hidden
        lang={language}
        numberOfLines={linesFor(word.word, 2)}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={[styles.word, { color: colors.ink, fontFamily: fonts.contentBlack }]}
      >
        {word.word}
      </Text>
      <View aria-hidden style={styles.line}>
        <ReadingText
          latin={word.pronunciation}
          numberOfLines={1}
          style={[styles.reading, { color: colors.ink3 }]}
        >
          {word.reading || word.pronunciation}
        </ReadingText>
        {word.hinshi ? <RowBadge>{word.hinshi}</RowBadge> : null}
      </View>
      <Text numberOfLines={2} style={[styles.meaning, { color: colors.ink }]}>
        {meaning.ofWord(word.translation)}
      </Text>
      {example && (
        <View style={[styles.example, { borderTopColor: colors.line }]}>
          <Text
            lang={language}
            numberOfLines={2}
            style={[styles.sentence, { color: colors.ink2, fontFamily: fonts.contentMedium }]}
          >
            {example.sentence}
          </Text>
          {exampleMeaning !== '' && (
            <Text numberOfLines={2} style={[styles.translation, { color: colors.ink3 }]}>
              {exampleMeaning}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: hairline, borderRadius: radius.heroCard, padding: 18, gap: 4 },
  word: { fontSize: 32, lineHeight: 44, fontWeight: '900' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reading: { flexShrink: 1, fontSize: 13, lineHeight: 19 },
  meaning: { marginTop: 4, fontSize: 15.5, lineHeight: 23, fontWeight: '700' },
  example: { marginTop: 8, paddingTop: 11, borderTopWidth: hairline, gap: 2 },
  sentence: { fontSize: 14.5, lineHeight: 22 },
  translation: { fontSize: 12.5, lineHeight: 18 },
});
