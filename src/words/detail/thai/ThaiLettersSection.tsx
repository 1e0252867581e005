import { StyleSheet, View } from 'react-native';
import type { ThaiDetail } from '../../../core/records/search';
import { useUiLocale } from '../../../i18n/uiLocale';
import { firstThaiConsonant, THAI_CONSONANTS, thaiScalars } from '../../../lang/thai/thaiConsonants';
import { thaiVowelPositionSamples } from '../../../lang/thai/thaiSyllable';
import { parseThaiTone } from '../../../lang/thai/thaiTones';
import { Pencil } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { BigLetterCard } from './BigLetterCard';
import { FormulaRow } from './FormulaRow';
import { ThaiCallout } from './ThaiCallout';
import { ThaiGroup } from './ThaiGroup';
import { ThaiSampleGrid } from './ThaiSampleGrid';
import { partCard, toneName } from './thaiNames';
import { oneSyllable } from './thaiTones';

interface Props {
  word: string;
  thai?: ThaiDetail;
}

/** How the word is written. */
export function ThaiLettersSection({ word, thai }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const first = firstThaiConsonant(word);
  return (
    <>
      <Spelling word={word} thai={thai} />
      <Text style={[styles.text, { color: colors.ink2 }]}>{t('study.thai.lettersIntro')}</Text>
      {first && (
        <>
          <ThaiGroup title={t('study.thai.firstLetter')}>
            <BigLetterCard letter={first} />
          </ThaiGroup>
          <ThaiGroup title={t('study.thai.vowelPositions')}>
            <ThaiSampleGrid
              samples={thaiVowelPositionSamples(first).map(({ titleKey, ...sample }) => ({
                label: t(titleKey),
                ...sample,
              }))}
            />
          </ThaiGroup>
        </>
      )}
      <ThaiCallout
        kind="amber"
        icon={Pencil}
        title={t('study.thai.writingOrder')}
        text={t('study.thai.writingOrderBody')}
      />
    </>
  );
}

/** One syllable sign by sign, several syllable by syllable; failing both, the word's consonants. */
function Spelling({ word, thai }: Props) {
  const { t } = useUiLocale();
  const syllables = thai?.syllables ?? [];
  const texts = syllables.map((syllable) => syllable.thai?.trim() ?? '');
  const isWritten = texts.length > 0 && texts.every(Boolean);
  const result = { main: word, role: t('study.thai.word'), detail: thai?.romanization?.trim() };

  const analysis = oneSyllable(word, thai);
  if (analysis) {
    return (
      <ThaiGroup title={t('study.thai.spelling')}>
        <FormulaRow cards={analysis.parts.map((part) => partCard(part, t))} result={result} />
      </ThaiGroup>
    );
  }
  if (isWritten && texts.length > 1) {
    const cards = texts.map((main, i) => {
      const tone = parseThaiTone(syllables[i]?.tone);
      const detail = [syllables[i]?.romanization?.trim(), tone && toneName(tone, t)].filter(Boolean);
      return { main, role: t('study.thai.syllableN', { n: i + 1 }), detail: detail.join(' · ') };
    });
    return (
      <ThaiGroup title={t('study.thai.spelling')} trailing={t('study.thai.bySyllable')}>
        <FormulaRow cards={cards} result={result} />
      </ThaiGroup>
    );
  }
  return (
    <ThaiGroup title={t('study.thai.lettersInWord')}>
      <LetterChips word={word} />
    </ThaiGroup>
  );
}

function LetterChips({ word }: { word: string }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const letters = thaiScalars(word).flatMap((char) => THAI_CONSONANTS.get(char) ?? []);
  return (
    <View style={styles.chips}>
      {letters.map(({ char, initial, consonantClass }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a letter may stand twice
        <KoreanItemCard key={i} style={styles.chip}>
          <Text lang="th" style={[styles.thai, { color: colors.ink, fontFamily: fonts.contentMedium }]}>
            {char}
          </Text>
          <Text style={[styles.small, { color: colors.ink3 }]}>
            {`${t(`study.thai.class.${consonantClass}`)} · ${initial}`}
          </Text>
        </KoreanItemCard>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 13, lineHeight: 21 },
  small: { fontSize: 11, lineHeight: 16 },
  thai: { fontSize: 22, lineHeight: 36 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { borderRadius: 22, paddingVertical: 3, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
