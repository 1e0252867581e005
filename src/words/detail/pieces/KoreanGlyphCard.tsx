import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../../ui/theme/useStudyDesign';
import type { GlyphHint } from '../detailDesign';

/** A picture for the memory: what a letter looks like, or what the word is remembered by. */
export function KoreanGlyphCard({ hint, memory = '' }: { hint?: GlyphHint | null; memory?: string }) {
  const { t } = useUiLocale();
  const { isDark, colors, fonts } = useAppTheme();
  const { card } = useStudyDesign();
  return (
    <View style={[styles.row, { backgroundColor: tint(colors.accent, isDark ? '26' : '1C') }]}>
      {hint && (
        <View style={[styles.tile, { backgroundColor: card }]}>
          <Text
            numberOfLines={1}
            style={[styles.glyph, { color: colors.accentInk, fontFamily: fonts.content }]}
          >
            {hint.left}
          </Text>
          <Text style={[styles.sign, { color: colors.inkFaint }]}>≈</Text>
          <Text numberOfLines={1} style={[styles.glyph, { color: colors.amberInk }]}>
            {hint.right}
          </Text>
        </View>
      )}
      <View style={styles.body}>
        <Text style={[styles.label, { color: colors.accentInk }]}>{t('study.memoryHook')}</Text>
        <Text style={[styles.note, { color: colors.ink2 }]}>{hint ? hint.note : stripFurigana(memory)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderRadius: 16, padding: 14, flexDirection: 'row', alignItems: 'center', gap: 14 },
  tile: {
    maxWidth: '45%',
    borderRadius: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  glyph: { flexShrink: 1, fontSize: 24, lineHeight: 32 },
  sign: { fontSize: 12, lineHeight: 16 },
  body: { flex: 1, minWidth: 0, gap: 3 },
  label: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  note: { fontSize: 14, lineHeight: 22 },
});
