/*
 * Shows glossary entries as a wrapping grid of tiles, each with the word, its reading, an audio
 * button, the meaning and, where there is one, a detail of up to three lines. The caller supplies
 * the headings along with the words, so one card serves both the preview in SceneStep and the
 * narrower list in ListeningStep.
 */
import { StyleSheet, View } from 'react-native';
import type { KoreanGrammarGlossaryEntry } from '../../../courses/grammar/koreanLesson';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';

interface Props {
  title: string;
  subtitle: string;
  /**
   * Each `target` is the key of its tile, so a word should be in the list once.
   */
  words: readonly KoreanGrammarGlossaryEntry[];
}

/** The words that the learner is about to meet. */
export function WordGlossary({ title, subtitle, words }: Props) {
  const { colors, fonts } = useAppTheme();
  // Without words there is no card, so the headings do not stand over an empty grid. The return
  // comes after the hook, because hooks have to run in the same order at each render.
  if (words.length === 0) return null;
  return (
    <LessonCard color={colors.accent}>
      <View>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{title}</AcademyText>
        <AcademyText style={[styles.subtitle, { color: colors.ink3 }]}>{subtitle}</AcademyText>
      </View>
      <View style={styles.grid}>
        {words.map(({ target, reading, meaning, detail }) => (
          <View key={target} style={[styles.item, { backgroundColor: colors.surface }]}>
            <View style={styles.head}>
              <View style={styles.texts}>
                <Text lang="kr" style={[styles.target, { color: colors.ink, fontFamily: fonts.content }]}>
                  {target}
                </Text>
                <Text style={[styles.reading, { color: colors.ink3, fontFamily: fonts.grotesk }]}>
                  {reading}
                </Text>
              </View>
              <AudioButton text={target} />
            </View>
            <AcademyText style={[styles.meaning, { color: colors.ink2 }]}>{meaning}</AcademyText>
            {detail && (
              <AcademyText numberOfLines={3} style={[styles.detail, { color: colors.ink3 }]}>
                {detail}
              </AcademyText>
            )}
          </View>
        ))}
      </View>
    </LessonCard>
  );
}

/**
 * Tiles start at a width of 145 and grow to fill their row. In a grid 310 wide, two fit (145 + 8 +
 * 145 = 298) and share the remaining 12, while a third wraps and, alone in its row, takes the full
 * width.
 */
const styles = StyleSheet.create({
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  subtitle: { fontSize: 12, lineHeight: 17 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  item: { flexGrow: 1, flexBasis: 145, borderRadius: 12, padding: 10, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  texts: { flex: 1, minWidth: 0 },
  target: { fontSize: 16, lineHeight: 23, fontWeight: '700' },
  reading: { fontSize: 11, lineHeight: 15 },
  meaning: { fontSize: 13, lineHeight: 19 },
  detail: { fontSize: 11, lineHeight: 16 },
});
