import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnswerButton } from '../../../lessons/questions/AnswerButton';
import { AnswerExplanation } from '../../../lessons/questions/AnswerExplanation';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';

interface Props {
  /** The question, for those who cannot see the heading above. */
  label: string;
  question: { options: readonly string[]; answerIndex: number };
  /** Decides the order of the options, the same on every visit. */
  seed: string;
  /** The place of the chosen option as authored. */
  chosen?: number;
  explanation: string;
  onChoose(option: number): void;
}

/** The options of a question. The first choice is final, and shows which one was right. */
export function ChoiceQuestion({ label, question, seed, chosen, explanation, onChoose }: Props) {
  const { options, answerIndex } = question;
  const order = useMemo(
    () => stableChoiceOrder(options, answerIndex, seed).originalIndexes,
    [options, answerIndex, seed],
  );
  const isAnswered = chosen !== undefined;
  return (
    <View style={styles.question}>
      <View role="radiogroup" aria-label={label} style={styles.question}>
        {order.map((option) => (
          <AnswerButton
            key={options[option]}
            text={options[option] ?? ''}
            isRight={option === answerIndex}
            isChosen={option === chosen}
            isAnswered={isAnswered}
            disabled={isAnswered}
            onPress={() => onChoose(option)}
          />
        ))}
      </View>
      <AnswerExplanation answer={chosen} isRight={chosen === answerIndex}>
        {explanation}
      </AnswerExplanation>
    </View>
  );
}

const styles = StyleSheet.create({ question: { gap: 8 } });
