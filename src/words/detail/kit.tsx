import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../core/learningLanguage';
import { stripFurigana } from '../../lang/japanese/furigana';
import type { Icon } from '../../ui/icons';
import { tint } from '../../ui/styleHelpers';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** A row of a list; from the second on it keeps its distance. */
export const DetailRow = ({ children, divider = false }: { children: ReactNode; divider?: boolean }) => (
  <View style={[styles.row, divider && styles.apart]}>{children}</View>
);

/** The caption over a block of a list. */
export function BlockLabel({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return <Text style={[styles.caption, { color: colors.ink3 }]}>{text}</Text>;
}

/** A small fact about a word. */
export function MetaTag({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.tag, { backgroundColor: tint(colors.ink, '12') }]}>
      <Text style={[styles.tagText, { color: colors.ink2 }]}>{text}</Text>
    </View>
  );
}

/** A tab without content. */
export function EmptyDetail({ icon: Drawing, text }: { icon: Icon; text: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.empty}>
      <Drawing color={colors.accentInk} size={18} strokeWidth={2} />
      <Text style={[styles.emptyText, { color: colors.ink3 }]}>{text}</Text>
    </View>
  );
}

export function KeyValue({ k, v, accent = false }: { k: string; v: string; accent?: boolean }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.pair}>
      <Text style={[styles.key, { color: colors.ink3 }]}>{k}</Text>
      <Text style={[styles.value, { color: accent ? colors.accentInk : colors.ink2 }]}>
        {stripFurigana(v)}
      </Text>
    </View>
  );
}

/** A word with its reading or a short note beside it. */
export function WordChip({ word, meta }: { word: string; meta?: string | null }) {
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
  row: { gap: 4 },
  apart: { marginTop: 10 },
  caption: { fontSize: 12, lineHeight: 17, letterSpacing: 1, fontWeight: '700' },
  tag: { borderRadius: 10, paddingHorizontal: 8, height: 20, justifyContent: 'center' },
  tagText: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
  empty: { minHeight: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  emptyText: { flexShrink: 1, textAlign: 'center', fontSize: 13, lineHeight: 19 },
  pair: { flexDirection: 'row', gap: 8 },
  key: { width: 44, fontSize: 12, lineHeight: 20 },
  value: { flex: 1, fontSize: 14, lineHeight: 20 },
  chip: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  word: { fontSize: 18, lineHeight: 27 },
  meta: { fontSize: 12, lineHeight: 18 },
});
