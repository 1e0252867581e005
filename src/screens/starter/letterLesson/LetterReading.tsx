import { StyleSheet, View } from 'react-native';
import type { StarterContent, StarterLetter } from '../../../courses/starter/letters/letterRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { SectionTitle } from '../../../ui/SectionTitle';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LetterContrast, LetterExamples, LetterLecture } from './LetterDetails';
import { LetterSpeakButton } from './LetterSpeakButton';
import { RichLetterQuiz } from './RichLetterQuiz';

interface Props {
  content: StarterContent;
  letters: readonly StarterLetter[];
  letter: StarterLetter;
  onChoose(letter: number): void;
}

/** Everything that there is to know of one letter. */
export function LetterReading({ content: { ttsLang, subLabel }, letters, letter, onChoose }: Props) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const { examples = [], contrast = [], quiz } = letter;
  return (
    <>
      <SectionTitle label={t('starter.phaseRead')} />
      <View role="radiogroup" style={styles.chips}>
        {letters.map(({ main }, i) => {
          const isCurrent = main === letter.main;
          const look = { backgroundColor: isCurrent ? colors.accent : colors.academySurface };
          return (
            <Tap
              key={main}
              role="radio"
              on={isCurrent}
              haptic="selection"
              room={3}
              onPress={() => onChoose(i)}
              style={[styles.chip, look]}
            >
              <Text
                style={[
                  styles.chipText,
                  { color: isCurrent ? colors.onAccent : colors.ink2, fontFamily: fonts.content },
                ]}
              >
                {main}
              </Text>
            </Tap>
          );
        })}
      </View>
      <View style={[academyCard(colors, 22), styles.card]}>
        <Text style={[styles.main, { color: colors.ink, fontFamily: fonts.contentBlack }]}>
          {letter.main}
        </Text>
        <View style={styles.sound}>
          <Text style={[styles.r, { color: colors.accentInk }]}>{letter.r}</Text>
          <LetterSpeakButton letter={letter} ttsLang={ttsLang} color={colors.accentInk} size={24} />
        </View>
        <Text style={[styles.sub, { color: colors.ink3 }]}>{`${subLabel} ${letter.sub}`}</Text>
      </View>
      {(letter.lecture?.length || letter.soundDesc) && (
        <>
          <SectionTitle label={t('starter.lecture')} />
          <LetterLecture letter={letter} />
        </>
      )}
      {examples.length > 0 && (
        <>
          <SectionTitle label={t('starter.examples')} />
          <LetterExamples examples={examples} ttsLang={ttsLang} />
        </>
      )}
      {contrast.length > 0 && (
        <>
          <SectionTitle label={t('starter.contrast')} />
          <LetterContrast contrast={contrast} />
        </>
      )}
      {quiz && (
        <>
          <SectionTitle label={t('starter.listenPick')} />
          <RichLetterQuiz key={letter.main} letter={letter} quiz={quiz} ttsLang={ttsLang} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
  chip: {
    minWidth: 38,
    minHeight: 38,
    borderRadius: 12,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chipText: { fontSize: 17, lineHeight: 24 },
  card: { alignItems: 'center', paddingVertical: 18, gap: 4 },
  main: { fontSize: 84, lineHeight: 104 },
  sound: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  r: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
  sub: { fontSize: 13, lineHeight: 19, textAlign: 'center', paddingHorizontal: 14 },
});
