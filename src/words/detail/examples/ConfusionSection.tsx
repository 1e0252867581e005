import { StyleSheet } from 'react-native';
import type { ConfusionPoint } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { DetailRow, KeyValue, WordChip } from '../kit';
import { KoreanItemCard } from '../pieces/KoreanItemCard';

/** Words that are easily taken for this one, and what sets them apart. */
export function ConfusionSection({ items }: { items: ConfusionPoint[] }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const note = (text: string | null | undefined) =>
    text ? <Text style={[styles.note, { color: colors.ink3 }]}>{text}</Text> : null;
  return items.map((point, i) => (
    <DetailRow key={point.confusedWith} divider={i > 0}>
      <KoreanItemCard style={styles.card}>
        <WordChip word={point.confusedWith} meta={point.reading} />
        {point.difference ? (
          <Text style={[styles.text, { color: colors.ink2 }]}>{point.difference}</Text>
        ) : null}
        {point.usageA ? <KeyValue k={t('study.thisWord')} v={point.usageA} accent /> : null}
        {point.usageA ? note(point.exampleThisTranslation) : null}
        {point.usageB ? <KeyValue k={t('study.contrastWord')} v={point.usageB} /> : null}
        {point.usageB ? note(point.exampleOtherTranslation) : null}
      </KoreanItemCard>
    </DetailRow>
  ));
}

const styles = StyleSheet.create({
  card: { gap: 5 },
  text: { fontSize: 14, lineHeight: 21 },
  note: { fontSize: 12, lineHeight: 18 },
});
