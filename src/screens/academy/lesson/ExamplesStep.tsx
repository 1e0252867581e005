import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import type { AcademyLesson } from '../../../courses/academyLessons';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteListCard } from '../../../lessons/kit/AcademyRouteListCard';
import { SentenceSpeakButton } from '../../../lessons/kit/SentenceSpeakButton';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { academyCard } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  lesson: AcademyLesson;
  language: string;
  accent: string;
  wordsTitle: string;
  before: ReactNode;
  after: ReactNode;
}

/** The sentences and words of a lesson; each can be heard. */
export function ExamplesStep({ lesson, language, accent, wordsTitle, before, after }: Props) {
  const { colors, fonts } = useAppTheme();
  const foreign = { color: colors.ink, fontFamily: fonts.content };
  return (
    <>
      {before}
      {lesson.examples.map(({ sentence, translation, note }, i) => (
        <View key={sentence} style={[academyCard(colors), styles.card]}>
          <View style={styles.row}>
            <Num style={{ color: accent }}>{twoDigits(i + 1)}</Num>
            <Text selectable lang={language} style={[styles.sentence, foreign]}>
              {sentence}
            </Text>
            <SentenceSpeakButton text={sentence} lang={language} color={accent} />
          </View>
          <AcademyText style={[styles.text, { color: colors.ink2 }]}>{translation}</AcademyText>
          <AcademyText style={[styles.note, { color: colors.ink3 }]}>{note}</AcademyText>
        </View>
      ))}
      {lesson.vocabulary.length > 0 && (
        <>
          <AcademyText role="heading" style={[styles.heading, { color: colors.ink }]}>
            {wordsTitle}
          </AcademyText>
          <AcademyRouteListCard colors={colors}>
            {lesson.vocabulary.map(({ word, meaning }, i) => (
              <Fragment key={word}>
                {i > 0 && <AcademyRouteHairline colors={colors} />}
                <View style={[styles.row, styles.word]}>
                  <Text selectable lang={language} style={[styles.term, foreign]}>
                    {word}
                  </Text>
                  <AcademyText style={[styles.meaning, { color: colors.ink2 }]}>{meaning}</AcademyText>
                  <SentenceSpeakButton text={word} lang={language} color={accent} size={30} />
                </View>
              </Fragment>
            ))}
          </AcademyRouteListCard>
        </>
      )}
      {after}
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  sentence: { flex: 1, fontSize: 18, lineHeight: 26, fontWeight: '700' },
  text: { fontSize: 15, lineHeight: 22 },
  note: { fontSize: 13, lineHeight: 20 },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '800' },
  word: { paddingHorizontal: 14, paddingVertical: 8 },
  term: { flex: 1, fontSize: 16, lineHeight: 23, fontWeight: '700' },
  meaning: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
