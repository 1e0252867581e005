// No page uses this yet: the sections label their content with the groups and pills of `pieces/`.

import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../core/learningLanguage';
import { stripFurigana } from '../../lang/japanese/furigana';
import { tint } from '../../ui/styleHelpers';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** The caption over a block of a list. */
export function BlockLabel({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return <Text style={[styles.caption, { color: colors.ink3 }]}>{text}</Text>;
}

/** A small fact about a word. */
export function MetaTag({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.tag, { backgroundColor: tint(colors.ink, '0F') }]}>
      <Text style={[styles.tagText, { color: colors.ink3 }]}>{text}</Text>
    </View>
  );
}

/** A word with a short note beside it. */
export function WordChip({ word, meta }: { word: string; meta?: string }) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  return (
    <View style={styles.chip}>
      <Text lang={language} style={[styles.word, { color: colors.ink, fontFamily: fonts.content }]}>
        {stripFurigana(word)}
      </Text>
      {meta ? <Text style={[styles.meta, { color: colors.ink3 }]}>{meta}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { fontSize: 11, lineHeight: 16, letterSpacing: 1.2 },
  tag: { alignSelf: 'flex-start', borderRadius: 10, paddingHorizontal: 8, paddingVertical: 2 },
  tagText: { fontSize: 11, lineHeight: 16, fontWeight: '700' },
  chip: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  word: { fontSize: 15, lineHeight: 23, fontWeight: '700' },
  meta: { fontSize: 10, lineHeight: 15 },
});
