import { View } from 'react-native';
import type { Choice } from '../rules/options';
import { ChoiceRow } from './ChoiceRow';

interface Props {
  question: string;
  choices: readonly Choice[];
  chosen: string;
  /** Marked once the answer is revealed. */
  correctKey: string;
  isRevealed: boolean;
  disabled?: boolean;
  onSelect(key: string): void;
}

export function ChoiceList(props: Props) {
  const { question, choices, chosen, correctKey, isRevealed, disabled = false, onSelect } = props;
  return (
    <View role="radiogroup" aria-label={question} style={{ gap: 8 }}>
      {choices.map((choice) => (
        <ChoiceRow
          key={choice.key}
          choice={choice}
          isChosen={choice.key === chosen}
          isRight={isRevealed && choice.key === correctKey}
          isRevealed={isRevealed}
          disabled={disabled}
          onPress={() => onSelect(choice.key)}
        />
      ))}
    </View>
  );
}
