import { useMemo } from 'react';
import { View } from 'react-native';
import { AnswerExplanation } from '../../../lessons/questions/AnswerExplanation';
import { AnswerOption } from '../../../lessons/questions/AnswerOption';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';

interface Props {
  question: { options: readonly string[]; answerIndex: number };
  /** Keeps the options in one order, on every visit. */
  seed: string;
  /** The place of the chosen option as authored. */
  chosen?: number;
  explanation: string;
  onChoose(option: number): void;
}

/** The options of a question. The first choice holds, and shows which one was right. */
export function ChoiceQuestion({ question, seed, chosen, explanation, onChoose }: Props) {
  const { options, answerIndex } = question;
  const order = useMemo(
    () => stableChoiceOrder(options, answerIndex, seed).originalIndexes,
    [options, answerIndex, seed],
  );
  const isAnswered = chosen !== undefined;
  return (
    <View style={{ gap: 8 }}>
      {order.map((option) => (
        <AnswerOption
          key={options[option]}
          text={options[option] ?? ''}
          isRight={option === answerIndex}
          isChosen={option === chosen}
          isAnswered={isAnswered}
          on={isAnswered ? option === chosen : undefined}
          disabled={isAnswered}
          onPress={() => onChoose(option)}
        />
      ))}
      {isAnswered && <AnswerExplanation isRight={chosen === answerIndex}>{explanation}</AnswerExplanation>}
    </View>
  );
}
