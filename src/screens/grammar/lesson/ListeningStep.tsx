/*
 * Shows a glossary and then a card for each listening line, with a play button and a choice
 * question. Playing reports through onHeard whether the line sounded, and the `unheard` set passed
 * in decides whether a card asks its question or shows the line. Answers go up through onChange
 * into run.listening, from where the next render reads them.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LearningText } from '../../../lessons/kit/LearningText';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { SilentNote } from '../../../lessons/speech/SilentNote';
import { useItemSound } from '../../../lessons/speech/useItemSound';
import { wordsIn } from '../../../lessons/wordsIn';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';
import { ChoiceQuestion } from './ChoiceQuestion';
import type { StepProps } from './GrammarRunner';
import { choose } from './grammarRun';
import { QuestionTitle } from './QuestionTitle';
import { WordGlossary } from './WordGlossary';

/** Lines that are heard but not shown. Lines that the device cannot play are shown instead, and are not asked for. */
export function ListeningStep({ lesson, run, onChange, unheard, onHeard }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const sound = useItemSound('ko-KR');
  const play = async (id: string, target: string) => {
    // Option 0 is an answer too, so the test is for the key and not for a truthy value.
    const isAnswered = id in run.listening;
    const isHeard = await sound.play(target, { wanted: isAnswered });
    // A null result is not passed on, and neither is that of a replay after the answer, so reports
    // for a line stop once it is answered.
    if (isHeard !== null && !isAnswered) onHeard(id, isHeard);
  };
  // The words of all options: those of the right one alone would give it away.
  const words = wordsIn(
    lesson.listening.flatMap(({ options }) => options),
    lesson.wordGlossary,
  );
  // An answer outranks `unheard`: a line that is in the set but has run.listening[id] = 0 keeps
  // its question and shows the chosen option. The seed contains the item id, so each question has
  // its own.
  const questions = lesson.listening.map((item, i) => (
    <LessonCard key={item.id}>
      <View style={styles.head}>
        <QuestionTitle>{t('krGrammar.listenN', { n: i + 1 })}</QuestionTitle>
        <AudioButton
          text={item.target}
          label={t('krGrammar.play')}
          onPress={() => void play(item.id, item.target)}
        />
      </View>
      {unheard.has(item.id) && !(item.id in run.listening) ? (
        <>
          <SilentNote />
          <LearningText style={styles.line}>{item.target}</LearningText>
        </>
      ) : (
        <>
          <AcademyText style={[styles.prompt, { color: colors.ink2 }]}>{item.prompt}</AcademyText>
          <ChoiceQuestion
            label={item.prompt}
            question={item}
            seed={`korean-grammar-listening|${item.id}`}
            chosen={run.listening[item.id]}
            explanation={item.hint}
            onChoose={(option) => onChange({ ...run, listening: choose(run.listening, item.id, option) })}
          />
        </>
      )}
    </LessonCard>
  ));
  return (
    <>
      <WordGlossary
        title={t('krGrammar.wordsInLine')}
        subtitle={t('krGrammar.wordsInLineSub')}
        words={words}
      />
      {questions}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { fontSize: 16, lineHeight: 24, fontWeight: '700' },
  prompt: { fontSize: 14, lineHeight: 21 },
});
