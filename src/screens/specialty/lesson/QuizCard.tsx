import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpecialtyQuiz } from '../../../courses/specialty/lesson';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AnswerButton } from '../../../lessons/questions/AnswerButton';
import { AnswerExplanation } from '../../../lessons/questions/AnswerExplanation';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExplainedText } from '../../../words/lookup/ExplainedText';

interface Props {
  quiz: SpecialtyQuiz;
  /** Decides the order of the options, the same on every visit. Without it they keep the author's order. */
  seed?: string;
  /**
   * Words cannot be pressed then: no dictionary has the sounds among the options, and the card of a word in the
   * question would give the answer away.
   */
  isAboutSound: boolean;
  /** The lesson does not go on with a wrong answer. */
  mustBeRight: boolean;
  /** The chosen option's place in the author's order. */
  chosen?: number;
  onChoose(option: number): void;
}

/** A question whose answer can be changed at any time. */
export function QuizCard({ quiz, seed, isAboutSound, mustBeRight, chosen, onChoose }: Props) {
  const { question, choices, answerIndex, explanation } = quiz;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const order = useMemo(
    () =>
      seed === undefined
        ? choices.map((_, place) => place)
        : stableChoiceOrder(choices, answerIndex, seed).originalIndexes,
    [choices, answerIndex, seed],
  );
  const isAnswered = chosen !== undefined;
  const Question = isAboutSound && !isAnswered ? AcademyText : ExplainedText;
  return (
    <LessonCard>
      <Question style={[styles.question, { color: colors.ink }]}>{question}</Question>
      <View role="radiogroup" aria-label={question} style={styles.options}>
        {order.map((option) => {
          const isChosen = option === chosen;
          const isRight = option === answerIndex;
          return (
            <AnswerButton
              key={choices[option]}
              text={choices[option] ?? ''}
              isRight={isRight}
              isChosen={isChosen}
              isAnswered={isAnswered}
              lookedUpFor={!isAboutSound && chosen === answerIndex ? question : undefined}
              invitation={
                mustBeRight && isAnswered && isRight && !isChosen
                  ? t('academy.specialty.tapRight')
                  : undefined
              }
              hint={t(isChosen ? 'academy.specialty.selected' : 'academy.specialty.selectOption')}
              onPress={() => onChoose(option)}
            />
          );
        })}
      </View>
      <AnswerExplanation answer={chosen} isRight={chosen === answerIndex} wrongInk={colors.redInk}>
        {explanation}
      </AnswerExplanation>
    </LessonCard>
  );
}

const styles = StyleSheet.create({
  question: { fontSize: 15, lineHeight: 23, fontWeight: '800' },
  options: { gap: 8 },
});
