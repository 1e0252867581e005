import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { SearchExample } from '../../../core/records/search';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { highlight } from './highlight';
import { ResultRow, RowBadge } from './ResultList';
import { useMeaning } from './useMeaning';

interface Props {
  example: SearchExample;
  /** Stands out in the sentence. */
  query: string;
  onPress(example: SearchExample): void;
}

/** A sentence with the word that it explains. */
export const ExampleRow = memo(({ example, query, onPress }: Props) => {
  const language = useLearningLanguage();
  const { colors, fonts } = useAppTheme();
  const meaning = useMeaning().ofSentence(example);
  const strong = { color: colors.accent, fontFamily: fonts.content, fontWeight: '700' } as const;
  return (
    <ResultRow label={example.sentence} lang={language} onPress={() => onPress(example)}>
      <View aria-hidden style={styles.line}>
        {!!example.word && <RowBadge lang={language}>{example.word}</RowBadge>}
        {!!example.reading && (
          <Text numberOfLines={1} style={[styles.reading, { color: colors.ink3 }]}>
            {example.reading}
          </Text>
        )}
      </View>
      <Text
        aria-hidden
        lang={language}
        style={[styles.sentence, { color: colors.ink, fontFamily: fonts.contentMedium }]}
      >
        {highlight(example.sentence, query).map(({ text, isMatch }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no identity beyond its place
          <Text key={i} style={[styles.sentence, { fontFamily: fonts.contentMedium }, isMatch && strong]}>
            {text}
          </Text>
        ))}
      </Text>
      {meaning !== '' && (
        <Text numberOfLines={2} style={[styles.meaning, { color: colors.ink3 }]}>
          {meaning}
        </Text>
      )}
    </ResultRow>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  reading: { flexShrink: 1, fontSize: 11.5, lineHeight: 17 },
  sentence: { fontSize: 15, lineHeight: 23 },
  meaning: { fontSize: 12.5, lineHeight: 18 },
});
