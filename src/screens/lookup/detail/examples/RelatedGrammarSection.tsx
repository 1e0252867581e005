import { StyleSheet, View } from 'react-native';
import type { RelatedGrammar } from '../../../../core/records/word';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { stripFurigana } from '../../../../lang/furigana';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { LearningText } from '../LearningText';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { PillLabel } from './LabeledValue';

export function RelatedGrammarSection({ items }: { items: RelatedGrammar[] }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return items.map(({ title, structure, explanation }) => (
    <KoreanItemCard key={title} style={styles.card}>
      <LearningText text={title} style={[styles.title, { color: colors.ink }]} />
      {structure ? (
        <View style={styles.structure}>
          <PillLabel text={t('study.structure')} />
          <Text style={[styles.text, { color: colors.accentInk }]}>{stripFurigana(structure)}</Text>
        </View>
      ) : null}
      {explanation ? <Text style={[styles.text, { color: colors.ink2 }]}>{explanation}</Text> : null}
    </KoreanItemCard>
  ));
}

const styles = StyleSheet.create({
  card: { gap: 5 },
  title: { fontSize: 16, lineHeight: 24 },
  structure: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 21 },
});
