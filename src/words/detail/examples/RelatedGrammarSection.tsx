import { StyleSheet, View } from 'react-native';
import type { RelatedGrammar } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { ChevronRight } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PressableText } from '../PressableText';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { PillLabel } from './LabeledValue';

export function RelatedGrammarSection({ items }: { items: RelatedGrammar[] }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return items.map(({ title, titleLocale, structure, explanation }) => (
    <KoreanItemCard key={title} style={styles.card}>
      <View style={styles.content}>
        {titleLocale ? (
          <Text style={[styles.title, styles.heading, { color: colors.ink }]}>{title}</Text>
        ) : (
          <PressableText text={title} style={[styles.title, { color: colors.ink }]} />
        )}
        {structure ? (
          <View style={styles.structure}>
            <PillLabel text={t('study.structure')} />
            <Text style={[styles.text, { color: colors.accentInk }]}>{stripFurigana(structure)}</Text>
          </View>
        ) : null}
        {explanation ? <Text style={[styles.text, { color: colors.ink2 }]}>{explanation}</Text> : null}
      </View>
      <ChevronRight color={colors.inkFaint} size={16} strokeWidth={2} />
    </KoreanItemCard>
  ));
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  content: { flex: 1, minWidth: 0, gap: 5 },
  title: { fontSize: 16, lineHeight: 24 },
  heading: { fontWeight: '600' },
  structure: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 21 },
});
