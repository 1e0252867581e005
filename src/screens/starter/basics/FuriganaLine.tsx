import { StyleSheet, View } from 'react-native';
import type { FuriganaSegment } from '../../../lang/japanese/furigana';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  segments: readonly FuriganaSegment[];
  /** The whole sentence, for screen readers. */
  text: string;
  size: number;
}

/** A character with the marks after it, which must not begin a line. */
const CHARACTER = /.[、。！？」』）]*/gsu;

/** What stands above one another: each kana by itself, so that the line can be broken between them. */
const columnsOf = (segment: FuriganaSegment) =>
  segment.kind === 'ruby'
    ? [{ surface: segment.base, reading: segment.reading }]
    : (segment.text.match(CHARACTER) ?? []).map((surface) => ({ surface, reading: '' }));

/** A Japanese sentence with the readings of its kanji above them. */
export function FuriganaLine({ segments, text, size }: Props) {
  const { colors, fonts } = useAppTheme();
  const readingSize = Math.max(9, Math.round(size * 0.58));
  const reading = {
    fontSize: readingSize,
    lineHeight: readingSize + 3,
    color: colors.ink3,
    fontFamily: fonts.content,
  };
  const surface = { fontSize: size, lineHeight: size + 4, color: colors.ink, fontFamily: fonts.content };
  return (
    <View accessible role="img" aria-label={text} style={styles.line}>
      {segments.flatMap(columnsOf).map((column, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same character stands in many places
        <View key={i} style={styles.column}>
          <Text style={reading}>{column.reading || ' '}</Text>
          <Text lang="ja" style={surface}>
            {column.surface}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', rowGap: 6 },
  column: { alignItems: 'center' },
});
