/*
 * Opens the lesson with the coach in its 'prepare' mode, then the glossary, then the dialogue, one
 * row for each turn. It takes only content from the lesson and never touches the run, so nothing
 * done here is recorded as an answer.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StarterLessonCoach } from '../../../lessons/coach/StarterLessonCoach';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';
import type { StepProps } from './GrammarRunner';
import { KoreanLine } from './KoreanLine';
import { WordGlossary } from './WordGlossary';

/** Where people say it: a short conversation, its words first. */
export function SceneStep({ lesson: { scene, wordGlossary, coach } }: StepProps) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  // The glossary is passed on whole, while ListeningStep first narrows it with wordsIn. A turn is
  // keyed by its sentence, so the same sentence twice in one dialogue would give React duplicate
  // keys.
  return (
    <>
      <StarterLessonCoach guide={coach} mode="prepare" />
      <WordGlossary
        title={t('krGrammar.previewWords')}
        subtitle={t('krGrammar.previewWordsSub')}
        words={wordGlossary}
      />
      <LessonCard style={styles.scene}>
        <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
          {scene.title}
        </AcademyText>
        {scene.dialogue.map(({ speaker, target, reading, zh }) => (
          <View key={target} style={styles.turn}>
            <View style={styles.speaker}>
              <Text lang="kr" style={[styles.name, { color: colors.accentInk, fontFamily: fonts.content }]}>
                {speaker}
              </Text>
              <AudioButton text={target} />
            </View>
            <KoreanLine text={target} reading={reading} meaning={zh} />
          </View>
        ))}
      </LessonCard>
    </>
  );
}

/**
 * The speaker column is 44 wide whatever the length of the name, so the sentences of all turns
 * begin at the same left edge.
 */
const styles = StyleSheet.create({
  scene: { gap: 16 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '800' },
  turn: { flexDirection: 'row', gap: 12 },
  speaker: { width: 44, alignItems: 'center', gap: 4 },
  name: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
