import { StyleSheet, View } from 'react-native';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { JapaneseChunk } from '../japaneseChunks';

/** A phrase, the pieces it is built of, and what it means. */
export function JapaneseChunkRow({ chunk: { text, detail } }: { chunk: JapaneseChunk }) {
  const { colors, fonts } = useAppTheme();
  const reading = detail.reading?.trim();
  const parts = (detail.parts ?? []).filter(([part]) => part?.trim());
  const showsParts = parts.length > 1 || Boolean(parts[0]?.[1]?.trim());
  const lemma = detail.lemma?.trim() && detail.lemma !== text ? detail.lemma : '';
  const lastLine = [lemma, detail.meaning?.trim()].filter(Boolean).join(' · ');
  return (
    <View style={[styles.row, { borderLeftColor: tint(colors.accent, '66') }]}>
      <View style={styles.head}>
        <Text lang="ja" style={[styles.text, { color: colors.ink, fontFamily: fonts.content }]}>
          {text}
        </Text>
        {reading && reading !== text ? (
          <Text lang="ja" style={[styles.small, { color: colors.ink3, fontFamily: fonts.contentRegular }]}>
            {reading}
          </Text>
        ) : null}
      </View>
      {showsParts && (
        <View style={styles.parts}>
          {parts.map(([part, tag], i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece may stand twice
            <View key={i} style={styles.head}>
              <Text lang="ja" style={[styles.small, { color: colors.ink2, fontFamily: fonts.contentMedium }]}>
                {part}
              </Text>
              {tag?.trim() ? <Text style={[styles.tag, { color: colors.accentInk }]}>{tag}</Text> : null}
            </View>
          ))}
        </View>
      )}
      {lastLine ? <Text style={[styles.small, { color: colors.ink2 }]}>{lastLine}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderLeftWidth: 2, paddingLeft: 10, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  text: { fontSize: 15, lineHeight: 22 },
  small: { fontSize: 13, lineHeight: 19 },
  parts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  tag: { fontSize: 11, lineHeight: 16 },
});
