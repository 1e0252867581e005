import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import type { KoreanMorpheme } from '../../../lang/korean/koreanMorphemes';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  /** As it was typed. */
  surface: string;
  /** The form that the dictionary knows. */
  lemma: string;
  morphemes: KoreanMorpheme[];
}

/** The parts of an inflected form. */
export function KoreanConjugationCard({ surface, lemma, morphemes }: Props) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const form = [styles.form, { color: colors.ink, fontFamily: fonts.content }];
  return (
    <View style={[styles.card, { backgroundColor: colors.surface, borderColor: colors.line }]}>
      <Text style={[styles.kicker, { color: colors.ink2 }]}>{t('study.dictionary.kr.conjugation')}</Text>
      <View style={styles.row}>
        <Text lang="kr" style={form}>
          {`${surface} =`}
        </Text>
        {morphemes.map(({ part, label, labelKey }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same ending may occur twice
          <View key={i} style={styles.part}>
            {i > 0 && <Text style={[styles.form, { color: colors.inkFaint }]}>+</Text>}
            <View style={styles.cell}>
              <Text lang="kr" style={[form, i === 0 && { color: colors.accentInk }]}>
                {part}
              </Text>
              <Text style={[styles.label, { color: colors.ink3 }]}>{label ?? (labelKey && t(labelKey))}</Text>
            </View>
          </View>
        ))}
      </View>
      <Text style={[styles.note, { color: colors.ink3 }]}>
        {t('study.dictionary.kr.lemmaQueried', { lemma })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: hairline, borderRadius: 18, padding: 14, gap: 8 },
  kicker: { fontSize: 12, lineHeight: 18, fontWeight: '700' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: 8, rowGap: 6 },
  part: { flexDirection: 'row', gap: 8 },
  cell: { alignItems: 'center' },
  form: { fontSize: 17, lineHeight: 25 },
  label: { fontSize: 10.5, lineHeight: 15 },
  note: { fontSize: 12, lineHeight: 18 },
});
