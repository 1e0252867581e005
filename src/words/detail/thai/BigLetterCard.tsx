import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { isAspirated, THAI_CLASS_COUNTS, type ThaiConsonant } from '../../../lang/thai/thaiConsonants';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { usePlayAloud } from '../playDetailAudio';
import { letterGloss } from './letterGloss';
import { finalLabel } from './thaiNames';

/** Everything about one consonant. */
export function BigLetterCard({ letter }: { letter: ThaiConsonant }) {
  const { locale, t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const play = usePlayAloud();
  const { char, nameWord, initial, final, consonantClass } = letter;
  const className = t(`study.thai.class.${consonantClass}`);
  const sound = initial === 'ʔ' ? t('study.thai.glottal') : initial;
  const breath = t(isAspirated(letter) ? 'study.thai.aspirated' : 'study.thai.unaspirated');
  const facts = [
    [t('study.thai.letterName'), `${char} ${nameWord}${letterGloss(letter, locale)}`],
    [t('study.thai.initial'), `${sound} · ${breath}`],
    [t('study.thai.final'), final ? `${final} · ${finalLabel(final, t)}` : t('study.thai.noFinal')],
    [
      t('study.thai.class'),
      t('study.thai.classCount', { class: className, n: THAI_CLASS_COUNTS[consonantClass] }),
    ],
  ];
  return (
    <KoreanItemCard style={styles.card}>
      <Tap
        label={t('lookup.playTerm', { term: char + nameWord })}
        onPress={() => play(char + nameWord)}
        style={[styles.tile, { backgroundColor: tint(colors.accent, '26') }]}
        pressedStyle={styles.pressed}
      >
        <Text lang="th" style={[styles.letter, { color: colors.accentInk, fontFamily: fonts.contentMedium }]}>
          {char}
        </Text>
        <Text style={[styles.class, { color: colors.accentInk }]}>{className}</Text>
      </Tap>
      <View style={styles.facts}>
        {facts.map(([label, value], i) => (
          <View key={label} style={styles.fact}>
            <Text style={[styles.label, { color: i === 1 ? colors.blue : colors.ink3 }]}>{label}</Text>
            <Text style={[styles.value, { color: colors.ink }]}>{value}</Text>
          </View>
        ))}
      </View>
    </KoreanItemCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 12 },
  tile: { width: 92, height: 92, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: 46, lineHeight: 66, marginTop: -10 },
  class: { position: 'absolute', left: 8, bottom: 5, fontSize: 10, lineHeight: 14 },
  pressed: { opacity: 0.6 },
  facts: { flex: 1, minWidth: 0, gap: 4 },
  fact: { flexDirection: 'row', gap: 8 },
  label: { width: 46, fontSize: 12, lineHeight: 19 },
  value: { flex: 1, fontSize: 13, lineHeight: 19 },
});
