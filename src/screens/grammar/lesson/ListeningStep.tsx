import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';
import { ChoiceQuestion } from './ChoiceQuestion';
import type { StepProps } from './GrammarRunner';
import { choose } from './grammarRun';
import { QuestionTitle } from './QuestionTitle';
import { WordGlossary } from './WordGlossary';
import { wordsIn } from './wordsIn';

/** Lines that are heard and never shown. */
export function ListeningStep({ lesson, run, onChange }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return lesson.listening.map((item, i) => (
    <LessonCard key={item.id}>
      <View style={styles.head}>
        <QuestionTitle>{t('krGrammar.listenN', { n: i + 1 })}</QuestionTitle>
        <AudioButton text={item.target} label={t('krGrammar.play')} />
      </View>
      <AcademyText style={[styles.prompt, { color: colors.ink2 }]}>{item.prompt}</AcademyText>
      <WordGlossary
        title={t('krGrammar.wordsInLine')}
        subtitle={t('krGrammar.wordsInLineSub')}
        words={wordsIn(item.target, lesson.wordGlossary)}
      />
      <ChoiceQuestion
        label={item.prompt}
        question={item}
        seed={`korean-grammar-listening|${item.id}`}
        chosen={run.listening[item.id]}
        explanation={item.hint}
        onChoose={(option) => onChange({ ...run, listening: choose(run.listening, item.id, option) })}
      />
    </LessonCard>
  ));
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  prompt: { fontSize: 14, lineHeight: 21 },
});
